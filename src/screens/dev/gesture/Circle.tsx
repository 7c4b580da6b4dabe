/*
 * Draws a strip with a dot whose sideways place is held in one shared value. The pan gesture
 * writes that value and the animated style reads it, so the dot moves without a React render.
 */
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { followsFinger } from '@/platform/touch'
import { colors, dimensions } from '@/res'

/** A dot that follows the finger sideways. */
export function Circle() {
  const touchX = useSharedValue(dimensions.sw / 2)
  const pan = Gesture.Pan().onUpdate(({ x }) => touchX.set(x))
  // The finger's x is measured within the strip, but translateX places the dot's left edge, so
  // half of the size is taken off: a touch at 100 gives 70, and the dot covers 70 to 130.
  const dotStyle = useAnimatedStyle(() => ({ transform: [{ translateX: touchX.get() - SIZE / 2 }] }))
  return (
    <GestureDetector gesture={pan}>
      <View style={[styles.strip, followsFinger]}>
        <Animated.View style={[styles.dot, dotStyle]} />
      </View>
    </GestureDetector>
  )
}

const SIZE = 60

const styles = StyleSheet.create({
  strip: { height: 150, justifyContent: 'center', backgroundColor: colors.yellow100 },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: '#42a5f5' },
})
