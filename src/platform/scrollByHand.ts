import type { ScrollViewProps } from 'react-native'

/** Makes a list close the keyboard when it is scrolled by hand. `onEnd` is called when the finger is lifted. */
export const scrollByHand = (onEnd?: () => void): Pick<ScrollViewProps, 'keyboardDismissMode' | 'onScrollEndDrag'> => ({
  keyboardDismissMode: 'on-drag',
  onScrollEndDrag: onEnd,
})
