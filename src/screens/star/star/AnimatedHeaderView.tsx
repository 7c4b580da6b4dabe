/*
 * Draws a gradient band whose position and size follow the shared scroll offset on the UI thread,
 * without rendering again.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { dimensions, gradients } from '@/res'

/** The dark band behind the title: it leaves with the content, down to the title's height, and grows when pulled. */
export function AnimatedHeaderView({ scrollY }: { scrollY: SharedValue<number> }) {
  const frame = useSafeAreaFrame()
  // Keeps a shape of 375 to 230.
  const height = (frame.width * 230) / 375
  const way = height - dimensions.topBarsHeight
  // At the full pull the band is as high as the frame plus itself: 812 / 230 + 1 is about 4.53,
  // and 230 times that is 1042. It scales around its centre, so half of the growth goes upwards.
  const scaleWhenPulled = frame.height / height + 1
  const followStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(scrollY.get(), [0, way], [0, -way], Extrapolation.CLAMP) },
      { scale: interpolate(scrollY.get(), [-2 * way, 0], [scaleWhenPulled, 1], Extrapolation.CLAMP) },
    ],
  }))
  return (
    <Animated.View style={[styles.band, { height }, followStyle]}>
      <LinearGradient
        colors={gradients.brand}
        start={{ x: 0.43, y: 0.8 }}
        end={{ x: 1, y: 0.05 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, right: 0, left: 0 } })
