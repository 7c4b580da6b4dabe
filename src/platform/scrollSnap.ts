import type { ViewStyle } from 'react-native'

/** For a scroll view that settles on the tops of its pages, and for each page; phones are told the offsets instead. */
export const snapsToPages: ViewStyle = {}
export const snapPage: ViewStyle = {}

/** The same for cards side by side, each of which comes to rest in the middle. */
export const snapsToCards: ViewStyle = {}
export const snapCard: ViewStyle = {}
