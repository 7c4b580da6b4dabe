import type { GestureResponderEvent, ViewStyle } from 'react-native'

/** For a button beside a text field: pressing it must not take the focus away, and the keyboard with it. */
export const keepsFocus: object = {}

/** For a view on which a finger draws: a browser would scroll the page and mark its text instead. */
export const followsFinger: ViewStyle = {}

/** For a view in a scrolling page on which a finger draws sideways: up and down, it still moves the page. */
export const followsFingerSideways: ViewStyle = {}

/** How far along a view it is touched. A browser measures along the screen, and so must be told of a view on its side. */
export const touchedAt = ({ nativeEvent }: GestureResponderEvent, _isOnItsSide: boolean) => nativeEvent.locationX
