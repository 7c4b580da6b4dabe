/**
 * The size of the area that the app draws in. On Android it ends above the navigation bar. It never changes, since the
 * app is made for upright phones.
 */
export type Screen = {
  width: number
  height: number
  /** The height of the status bar, which is part of `height`. */
  top: number
  /** The height of an iPhone's home indicator, which is part of `height`. */
  bottom: number
}

let known: Screen | undefined

/** Called once, as soon as the phone has told the size and before any screen loads. */
export function noteScreen(screen: Screen) {
  known = screen
}

export function getScreen(): Screen {
  if (!known) throw new Error('A module that needs the size of the screen was loaded before the phone told it')
  return known
}
