import type { SharedValue } from 'react-native-reanimated'
import { dimensions } from '@/res'

/** The picture at the top of the screen. */
export const HEAD_HEIGHT = (dimensions.sw * 44) / 75
/** How far the tabs reach up into it. */
export const TABS_OFFSET = 28
export const TABS_HEIGHT = 87
/** How far a list scrolls until only the title and the tabs are left of the head. */
export const COLLAPSE = HEAD_HEIGHT - dimensions.topBarsHeight - TABS_OFFSET

/** How much of that way the list has gone, from 0 to 1. */
export function collapsed(scrollY: SharedValue<number>): number {
  'worklet'
  return Math.min(Math.max(scrollY.get() / COLLAPSE, 0), 1)
}
