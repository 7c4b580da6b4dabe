import type { ReactNode } from 'react'
import { type ColorValue, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { colors } from '@/res'
import { useShadowAnimatedStyle } from './useShadowAnimatedStyle'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)
const PRESS = { duration: 100, easing: Easing.inOut(Easing.ease) }

type ShadowViewProps = {
  /** The height at which the card seems to float, from 0 to 23. */
  depth?: number
  shadowColor?: ColorValue
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A white card with a soft shadow, which seems to sink when it is pressed. */
export function ShadowView({ depth = 4, shadowColor = '#888888', onPress, style, children }: ShadowViewProps) {
  const pressed = useSharedValue(0)
  const shadow = useShadowAnimatedStyle(pressed, shadowColor, depth)
  return (
    <AnimatedPressable
      {...(onPress ? { accessibilityRole: 'button' as const } : { accessible: false, focusable: false })}
      onPressIn={() => pressed.set(withTiming(1, PRESS))}
      onPressOut={() => pressed.set(withTiming(0, PRESS))}
      onPress={onPress}
      style={[styles.card, shadow, style]}
    >
      {children}
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({ card: { backgroundColor: colors.white } })
