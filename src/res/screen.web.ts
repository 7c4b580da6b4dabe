import type * as Phone from './screen'

/** The drawn phone frame lays a status bar over the page. */
const top = window.parent === window ? 0 : 44

export const getScreen: typeof Phone.getScreen = () => ({
  width: window.innerWidth,
  height: window.innerHeight,
  top,
  bottom: 0,
})
