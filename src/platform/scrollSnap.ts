import type { ViewStyle } from 'react-native'

/**
 * Styles of a scroll view that stops only at the tops of its pages, and of each page. Phones use a list of offsets
 * instead.
 */
export const snapsToPages: ViewStyle = {}
export const snapPage: ViewStyle = {}

/** The same for cards side by side, which stop in the middle. */
export const snapsToCards: ViewStyle = {}
export const snapCard: ViewStyle = {}
