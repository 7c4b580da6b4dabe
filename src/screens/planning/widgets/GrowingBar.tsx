/*
 * Draws a bar that grows from nothing to its width. A shared value runs from 0 to 1 and the fill's
 * width is computed from it, so the movement needs no further renders.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { colors } from '@/res'

/**
 * The type asks for at least two colours, which a gradient needs.
 */
export type BarColors = readonly [string, string, ...string[]]

type GrowingBarProps = {
  /** The bar's length in percent of its track. */
  width: number
  gradientColors: BarColors
  /** The bar grows anew whenever this or its width changes. */
  trigger?: unknown
  style?: StyleProp<ViewStyle>
}

const GROWTH = { duration: 800, easing: Easing.in(Easing.cubic) }

export function GrowingBar({ width, gradientColors, trigger, style }: GrowingBarProps) {
  const progress = useSharedValue(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: these start it anew, the movement itself reads neither
  useEffect(() => {
    // Without the reset a second run would go from 1 to 1 and show no movement.
    progress.set(0)
    // Waits 400 ms and then grows for 800, so the bar is complete after 1200 ms.
    progress.set(withDelay(400, withTiming(1, GROWTH)))
  }, [progress, width, trigger])
  // The cubic easing starts slowly: halfway through the growth progress is 0.125, so a width of 60
  // stands at 7.5%.
  const fill = useAnimatedStyle(() => ({ width: `${width * progress.get()}%` }))
  return (
    <View style={[styles.track, width > 0 && styles.begun, style]}>
      <Animated.View style={[styles.fill, fill]}>
        <LinearGradient colors={gradientColors} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/**
 * The track clips its content, so a width above 100 can't stick out.
 */
const styles = StyleSheet.create({
  track: { height: 14, borderRadius: 7, overflow: 'hidden', backgroundColor: colors.background },
  begun: { backgroundColor: '#F1F3FA' },
  fill: { height: 14, borderRadius: 7, overflow: 'hidden' },
})
