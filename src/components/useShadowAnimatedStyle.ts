import type { ColorValue } from 'react-native'
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { shadowStyle } from './shadowStyle'

/** `anim` goes from 0, at rest, to 1, pressed. */
export function useShadowAnimatedStyle(anim: SharedValue<number>, shadowColor: ColorValue, depth: number) {
  return useAnimatedStyle(() => ({ shadowColor, ...shadowStyle(depth, anim.get()) }))
}
