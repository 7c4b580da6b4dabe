import type { ViewStyle } from 'react-native'

/** For a scroll view that settles on the tops of its pages, and for each page; phones are told the offsets instead. */
export const snapsToPages: ViewStyle = {}
export const snapPage: ViewStyle = {}
