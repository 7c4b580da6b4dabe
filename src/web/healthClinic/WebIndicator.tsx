/*
 * Draws a thin bar that widens and fades as a page loads. The caller reports progress through the
 * ref; `target` remembers the last value reported, and `shown` is animated towards it without
 * rendering the component again.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import type { WebIndicatorHandle } from '@/components/WebIndicator'
import { colors, dimensions } from '@/res'

type WebIndicatorProps = {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
  ref?: Ref<WebIndicatorHandle>
}

/** Shows the progress of the first page only, because partners' pages load often and in small parts. */
export function WebIndicator({ style, indicatorStyle, ref }: WebIndicatorProps) {
  const shown = useSharedValue(0)
  const target = useRef(0)
  useImperativeHandle(ref, () => ({
    updatePropgress(_url, progress) {
      // Once 1 has been reported, later calls are ignored for as long as the component is mounted.
      // That keeps the bar hidden during further loads.
      if (target.current >= 1) return
      target.current = progress
      shown.set(withTiming(progress, { duration: 600, easing: Easing.ease }))
    },
  }))
  // Width and opacity run against each other: at 0.5 the bar is half the screen wide and half
  // visible, at 1 it is full width and invisible.
  const barStyle = useAnimatedStyle(() => ({
    width: Math.min(Math.max(shown.get(), 0), 1) * dimensions.sw,
    opacity: 1 - shown.get(),
  }))
  return (
    <View style={[styles.box, style]}>
      <Animated.View style={[styles.bar, barStyle, indicatorStyle]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: dimensions.sw },
  bar: { height: 2, backgroundColor: colors.primary, borderTopRightRadius: 1, borderBottomRightRadius: 1 },
})
