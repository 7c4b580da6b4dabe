import type { GestureResponderEvent, ViewStyle } from 'react-native'

/**
 * For a button beside a text field. Without this, pressing it in a browser takes the focus from the field and closes
 * the keyboard.
 */
export const keepsFocus: object = {}

/** For a view that is dragged sideways. Without this, a browser's pager around it would turn its page as well. */
export const keepsDrag: object = {}

/** For a view on which a finger draws. Without this, browsers would scroll the page and select its text. */
export const followsFinger: ViewStyle = {}

/** For a view on which a finger moves sideways. Moving it up or down still scrolls the page. */
export const followsFingerSideways: ViewStyle = {}

export type Touch = GestureResponderEvent['nativeEvent']

/**
 * The position on the view of a finger that touched it first at `down`. Android gives only that first position relative
 * to the view. Later ones are relative to whatever is below the finger.
 */
export const touchedAt = (down: Touch, now: Touch) => ({
  x: down.locationX + now.pageX - down.pageX,
  y: down.locationY + now.pageY - down.pageY,
})

/** The same for a view that is turned by 90 degrees: the distance along its length, which runs down the screen. */
export const touchedAlongTurned = (down: Touch, now: Touch) => down.locationX + now.pageY - down.pageY
