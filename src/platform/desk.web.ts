import type * as Phone from './desk'

const isInFrame = window.parent !== window
const isWide = window.innerWidth >= 840 && window.innerHeight >= 480

export const loadDesk: typeof Phone.loadDesk =
  isWide && !isInFrame ? async () => (await import('./browser/desk/Desk')).Desk : null
