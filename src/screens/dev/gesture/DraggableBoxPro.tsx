/*
 * Shows an area with two buttons, a sheet that can be dragged and a bar at the bottom edge. One
 * shared value, the sheet's vertical offset, drives it all: the buttons and the pan gesture write
 * it, and the animated styles derive the sheet's place, its corners and the bar's shift from it.
 * On release restOf picks the rest position, and a timed animation covers the remaining way.
 */
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { nativeToast } from '@/platform/host'
import { followsFinger } from '@/platform/touch'
import { chartColors, colors, dimensions } from '@/res'
import { LOWERED, RAISED, restOf } from './sheetRest'

const MOVE = { duration: 300, easing: Easing.ease }

const tellEnd = () => nativeToast('oldState = END')

/** A sheet that follows the finger and snaps to the top or the bottom of its area. */
export function DraggableBoxPro() {
  const position = useSharedValue(LOWERED)
  // translationY counts from the start of the gesture, so the offset at that moment is kept and
  // added. Without it a sheet grabbed anywhere but at 0 would jump.
  const dragStart = useSharedValue(LOWERED)
  const moveTo = (rest: number) => position.set(withTiming(rest, MOVE))
  const pan = Gesture.Pan()
    .onStart(() => dragStart.set(position.get()))
    .onUpdate(({ translationY }) => position.set(dragStart.get() + translationY))
    .onEnd(() => {
      // The limit is 125: released at 125 the sheet returns to 0, released at 126 it goes on to
      // 500.
      position.set(withTiming(restOf(position.get()), MOVE))
      // This callback is a worklet on the UI thread, so the ordinary function with the toast has
      // to be handed over to the React Native thread.
      scheduleOnRN(tellEnd)
    })
  const sheetStyle = useAnimatedStyle(() => {
    // A drag has no limits, so the offset can fall below 0, which a radius must not.
    const radius = Math.max(0, position.get())
    return { transform: [{ translateY: position.get() }], borderTopLeftRadius: radius, borderTopRightRadius: radius }
  })
  const barStyle = useAnimatedStyle(() => {
    // At RAISED the bar is shifted by its full height and vanishes below the clipped edge, at 250
    // by half of it, at LOWERED not at all. CLAMP holds these ends when the sheet is dragged past
    // them.
    const offset = interpolate(position.get(), [RAISED, LOWERED], [BAR_HEIGHT, 0], Extrapolation.CLAMP)
    return { transform: [{ translateY: offset }] }
  })
  return (
    <View style={styles.area}>
      <Button text="向上" onPress={() => moveTo(RAISED)} />
      <Button text="向下" onPress={() => moveTo(LOWERED)} />
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.sheet, followsFinger, sheetStyle]}>
          <Button text="测试" onPress={() => nativeToast('测试')} />
        </Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.bar, barStyle]} />
    </View>
  )
}

function Button({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{text}</Text>
    </KQTouchableOpacity>
  )
}

const BAR_HEIGHT = dimensions.bottomTabBarHeight

/**
 * The area is as high as LOWERED, so a lowered sheet starts at the bottom edge and is clipped
 * entirely; the two numbers must change together.
 */
const styles = StyleSheet.create({
  area: { width: dimensions.sw, height: 500, overflow: 'hidden', backgroundColor: colors.grey300 },
  button: {
    width: 48,
    height: 48,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: chartColors[0],
  },
  buttonText: { color: colors.white },
  sheet: {
    position: 'absolute',
    top: 0,
    left: 64,
    width: dimensions.sw - 128,
    height: 1000,
    alignItems: 'center',
    paddingTop: 48,
    backgroundColor: colors.orange500,
  },
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0, height: BAR_HEIGHT, backgroundColor: colors.green300 },
})
