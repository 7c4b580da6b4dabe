import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  type EasingFunction,
  type EasingFunctionFactory,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

type CollapseViewProps = {
  collapse: boolean
  duration?: number
  easing?: EasingFunction | EasingFunctionFactory
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const EASING = Easing.inOut(Easing.ease)

/** Folds and unfolds its content. Its height never gets smaller than the content once was. */
export function CollapseView({ collapse, duration = 200, easing = EASING, style, children }: CollapseViewProps) {
  const progress = useSharedValue(collapse ? 0 : 1)
  const contentHeight = useSharedValue(0)
  const [startsFolded] = useState(collapse)

  useEffect(() => {
    const target = collapse ? 0 : 1
    if (progress.get() !== target) progress.set(withTiming(target, { duration, easing }))
  }, [collapse, duration, easing, progress])

  const foldStyle = useAnimatedStyle(() => {
    // While it is open and not measured yet, the content takes the height that it needs.
    if (contentHeight.get() === 0 && progress.get() === 1) return { height: 'auto' as const }
    return { height: progress.get() * contentHeight.get() }
  })

  return (
    <Animated.View collapsable={false} style={[styles.fold, style, foldStyle]}>
      <View
        // Phones give the content of a folded view no height, so it is measured outside the normal layout.
        style={startsFolded && styles.measured}
        onLayout={({ nativeEvent }) => contentHeight.set(Math.max(contentHeight.get(), nativeEvent.layout.height))}
      >
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  measured: { position: 'absolute', top: 0, left: 0, right: 0 },
})
