import type { ViewStyle } from 'react-native'

export const snapsToPages = { scrollSnapType: 'y mandatory' } as ViewStyle
export const snapPage = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle
