/** What the app's screens fill: on Android it ends above the navigation bar. The app is made for one upright size. */
export type Screen = {
  width: number
  height: number
  /** The status bar's part of the height. */
  top: number
  /** The part at the foot that belongs to an iPhone's home indicator. */
  bottom: number
}

let known: Screen | undefined

/** Called once, when the phone has told it and before any screen loads. */
export function noteScreen(screen: Screen) {
  known = screen
}

export function getScreen(): Screen {
  if (!known) throw new Error('A module that needs the size of the screen was loaded before the phone told it')
  return known
}
