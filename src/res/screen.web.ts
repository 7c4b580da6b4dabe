import type * as Phone from './screen'

/** In the page with the drawn phone, a status bar covers the top of the app. */
const top = window.parent === window ? 0 : 44

export const getScreen: typeof Phone.getScreen = () => ({
  width: window.innerWidth,
  height: window.innerHeight,
  top,
  bottom: 0,
})
