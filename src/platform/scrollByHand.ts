import type { ScrollViewProps } from 'react-native'

/** For a list that closes the keyboard when it is scrolled by hand; `onEnd` hears when the hand has let go. */
export const scrollByHand = (onEnd?: () => void): Pick<ScrollViewProps, 'keyboardDismissMode' | 'onScrollEndDrag'> => ({
  keyboardDismissMode: 'on-drag',
  onScrollEndDrag: onEnd,
})
