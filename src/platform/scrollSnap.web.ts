import type { ViewStyle } from 'react-native'

export const snapsToPages = { scrollSnapType: 'y mandatory' } as ViewStyle
export const snapPage = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle
export const snapsToCards = { scrollSnapType: 'x mandatory' } as ViewStyle
export const snapCard = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle
