import type { ScrollViewProps } from 'react-native'

/** For a list that wants to know when the user has scrolled it by hand. */
export const onDragEnd = (handler: () => void): ScrollViewProps => ({ onScrollEndDrag: handler })
