/*
 * Draws the arrow image and rotates it by a progress value that its parent owns and animates.
 */
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { images } from '@/res'

type AnimArrowImageProps = {
  /** At 0 the arrow points down, at 1 it is upside down. */
  progress: SharedValue<number>
  source?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
}

export function AnimArrowImage({ progress, source = images.icArrowDownGray, style }: AnimArrowImageProps) {
  // Progress is held between 0 and 1 before it becomes degrees: 0.25 gives 45deg, and 1.2 gives
  // 180deg rather than 216deg.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${Math.min(Math.max(progress.get(), 0), 1) * 180}deg` }],
  }))
  // Android fades images in by default, and fadeDuration 0 turns that off.
  return <Animated.Image source={source} fadeDuration={0} resizeMode="contain" style={[styles.image, turn, style]} />
}

const styles = StyleSheet.create({ image: { width: 13, height: 7 } })
