/*
 * Draws a clipped strip with a square in it. The pan gesture stores the finger's y in a shared
 * value, and the animated style uses it directly as the shift.
 */
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { followsFinger } from '@/platform/touch'
import { colors } from '@/res'

/** A square whose top edge follows the finger up and down. */
export function Square() {
  const touchY = useSharedValue(0)
  const pan = Gesture.Pan().onUpdate(({ y }) => touchY.set(y))
  // The value is not limited: with y at 120 the square covers 120 to 180, and the strip, which is
  // 160 high, cuts off the last 20.
  const squareStyle = useAnimatedStyle(() => ({ transform: [{ translateY: touchY.get() }] }))
  return (
    <GestureDetector gesture={pan}>
      <View style={[styles.strip, followsFinger]}>
        <Animated.View style={[styles.square, squareStyle]} />
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  strip: { height: 160, alignItems: 'center', overflow: 'hidden', backgroundColor: colors.pink200 },
  square: { width: 60, height: 60, backgroundColor: colors.green300 },
})
