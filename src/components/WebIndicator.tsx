import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'

export type WebIndicatorHandle = {
  /** Moves the bar to a progress from 0 to 1; another key, the address of another page, starts it afresh. */
  updatePropgress(key: string, progress: number): void
}

type WebIndicatorProps = {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
  ref?: Ref<WebIndicatorHandle>
}

/** The thin bar across the top of a web page that grows and fades as the page loads. */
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
