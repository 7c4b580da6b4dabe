/*
 * Draws a track with a gradient fill from the left, whose width is the share of progress in
 * maxPropress as reachedPercent gives it.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, gradients } from '@/res'
import { reachedPercent } from './progressShares'

type LinearGradientProgressBarProps = {
  progress: number
  maxPropress?: number
  gradientColors?: readonly [string, string, ...string[]]
  /** Sets the size and corners of the bar and of its fill. */
  style?: StyleProp<ViewStyle>
}

export function LinearGradientProgressBar({
  progress,
  maxPropress = 100,
  gradientColors = gradients.primary,
  style,
}: LinearGradientProgressBarProps) {
  // The fill needs the corner radius as a plain value, so nested styles are flattened first.
  // Without a style the radius stays undefined.
  const { borderRadius } = StyleSheet.flatten(style) ?? {}
  // The track's style comes last, so its padding, clipping and background win over the caller's.
  return (
    <View style={[style, styles.track]}>
      <LinearGradient
        colors={gradientColors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.fill, { borderRadius, width: `${reachedPercent(progress, maxPropress)}%` }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  track: { padding: 0, overflow: 'hidden', backgroundColor: colors.background },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
})
