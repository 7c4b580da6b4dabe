import type { SharedValue } from 'react-native-reanimated'
import { dimensions } from '@/res'

/** The picture at the top of the screen. */
export const HEAD_HEIGHT = (dimensions.sw * 44) / 75
/** The height by which the tabs overlap it. */
export const TABS_OFFSET = 28
export const TABS_HEIGHT = 87
/** The scroll offset at which only the title and the tabs are left of the head. */
export const COLLAPSE = HEAD_HEIGHT - dimensions.topBarsHeight - TABS_OFFSET

/** The part of that offset that is reached, from 0 to 1. */
export function collapsed(scrollY: SharedValue<number>): number {
  'worklet'
  return Math.min(Math.max(scrollY.get() / COLLAPSE, 0), 1)
}
