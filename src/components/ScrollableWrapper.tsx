import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { colors, gradients } from '@/res'

type ScrollableWrapperProps = {
  /** The distance scrolled; negative while the content is pulled down. */
  scrollY: SharedValue<number>
  /** The top of the gradient when the content is pulled down by the height of the screen. */
  offset?: number
  linearColors?: readonly [string, string, ...string[]]
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Fills the gap above content that is pulled down, as if a coloured header were stretched. */
export function ScrollableWrapper({
  scrollY,
  offset = 10,
  linearColors = gradients.brand,
  children,
  style,
}: ScrollableWrapperProps) {
  const { height } = useSafeAreaFrame()
  const followStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrollY.get(), [-height, 0], [offset, -height], Extrapolation.CLAMP) }],
  }))
  return (
    <View style={[styles.wrapper, style]}>
      <Animated.View style={[styles.layer, { height }, followStyle]}>
        <LinearGradient colors={linearColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.gradient} />
      </Animated.View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  wrapper: { flex: 1, overflow: 'hidden', backgroundColor: colors.transparent },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  gradient: { flex: 1 },
})
