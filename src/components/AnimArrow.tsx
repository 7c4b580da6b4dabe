/*
 * Draws a touchable arrow that turns over when open changes. The shared value progress runs
 * between 0 and 1, and AnimArrowImage makes the rotation from it, so the turn needs no new render
 * for each frame.
 */
import { useEffect } from 'react'
import {
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { AnimArrowImage } from './AnimArrowImage'
import { KQTouchableOpacity } from './KQTouchableOpacity'

type AnimArrowProps = {
  /** True turns it upside down. */
  open: boolean
  source?: ImageSourcePropType
  imageStyle?: StyleProp<ImageStyle>
  /**
   * In milliseconds, for a whole half turn.
   */
  duration?: number
  style?: StyleProp<ViewStyle>
  hitSlop?: Insets
  accessibilityLabel?: string
  onPress?: () => void
}

export function AnimArrow({ open, source, imageStyle, duration = 200, style, ...touch }: AnimArrowProps) {
  // Starting at the end position means that an arrow mounted open is drawn open, without a turn.
  const progress = useSharedValue(open ? 1 : 0)
  useEffect(() => {
    progress.set(withTiming(open ? 1 : 0, { duration, easing: Easing.linear }))
  }, [open, duration, progress])
  // aria-expanded comes after the passed props and follows open, so screen readers hear the same
  // state that the arrow shows.
  return (
    <KQTouchableOpacity {...touch} aria-expanded={open} style={[styles.touch, style]}>
      <AnimArrowImage progress={progress} source={source} style={imageStyle} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({ touch: { justifyContent: 'center', alignItems: 'center' } })
