import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'

export type WebIndicatorHandle = {
  /**
   * Moves the bar to a progress from 0 to 1. With another key, such as the address of the next page, it starts again.
   */
  updatePropgress(key: string, progress: number): void
}

type WebIndicatorProps = {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
  ref?: Ref<WebIndicatorHandle>
}

/** A thin bar at the top of a web page that shows how far the page has loaded. */
export function WebIndicator({ style, indicatorStyle, ref }: WebIndicatorProps) {
  const [progress] = useState(() => new Animated.Value(0))
  const currentKey = useRef('')
  useImperativeHandle(ref, () => ({
    updatePropgress(key, toValue) {
      if (key !== currentKey.current) progress.setValue(0)
      currentKey.current = key
      Animated.timing(progress, { toValue, duration: 1000, easing: Easing.linear, useNativeDriver: false }).start()
    },
  }))
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: [0, dimensions.sw] })
  return (
    <View style={[styles.box, style]}>
      <Animated.View style={[styles.bar, { width, opacity: Animated.subtract(1, progress) }, indicatorStyle]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: dimensions.sw },
  bar: { height: 2, backgroundColor: colors.primary, borderTopRightRadius: 1, borderBottomRightRadius: 1 },
})
