import type { GestureResponderEvent, ViewStyle } from 'react-native'

/** For a button beside a text field: pressing it must not take the focus away, and the keyboard with it. */
export const keepsFocus: object = {}

/** For a view on which a finger draws: a browser would scroll the page and mark its text instead. */
export const followsFinger: ViewStyle = {}

/** For a view in a scrolling page on which a finger draws sideways: up and down, it still moves the page. */
export const followsFingerSideways: ViewStyle = {}

export type Touch = GestureResponderEvent['nativeEvent']

/**
 * Where on a view the finger is that was put `down` on it. On Android only that first touch is told from the view itself,
 * the later ones from whatever the finger has slid onto.
 */
export const touchedAt = (down: Touch, now: Touch) => ({
  x: down.locationX + now.pageX - down.pageX,
  y: down.locationY + now.pageY - down.pageY,
})

/** The same along a view that is turned on its side, so that its length runs down the screen. */
export const touchedAlongTurned = (down: Touch, now: Touch) => down.locationX + now.pageY - down.pageY
