import { ScreenFrame } from '@/platform/ScreenFrame'

/** The app's code is loaded only when this is called. */
const loadApp = () => (require('./App') as typeof import('./App')).App

export const Root = () => <ScreenFrame loadApp={loadApp} />
