import type { ColorValue } from 'react-native'
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { shadowStyle } from './shadowStyle'

/** `anim` is 0 at rest and 1 while pressed. */
export function useShadowAnimatedStyle(anim: SharedValue<number>, shadowColor: ColorValue, depth: number) {
  return useAnimatedStyle(() => ({ shadowColor, ...shadowStyle(depth, anim.get()) }))
}
