/*
 * Shows one picture that can be dragged, pinched and tapped. During a gesture `offset` and `scale`
 * follow the fingers, while `start` and `startScale` hold the values from which it began. When the
 * fingers leave, `settle` asks `restingPlace` where the picture belongs and glides there.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { KQIndicator } from '@/components/KQIndicator'
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import { colors, dimensions } from '@/res'
import { restingPlace } from './restingPlace'

type ContentViewProps = { path: string; onPress: () => void }

/** A picture as wide as the screen. One finger moves it and two enlarge it, all on the UI thread. */
export function ContentView({ path, onPress }: ContentViewProps) {
  const [height, setHeight] = useState(0)
  const [isLoading, setIsLoading] = useState(true)
  const offset = useSharedValue({ x: 0, y: 0 })
  const start = useSharedValue({ x: 0, y: 0 })
  const scale = useSharedValue(1)
  const startScale = useSharedValue(1)

  const { sw: width, sh: screenHeight } = dimensions
  const settle = () => {
    'worklet'
    const sizes = { width, height, screenWidth: width, screenHeight }
    // `start` takes the final place at once and `offset` moves towards it, so the next drag counts
    // from where the picture comes to rest.
    start.value = restingPlace(offset.value, scale.value, sizes)
    offset.value = withTiming(start.value)
  }
  // Places the picture when its height becomes known: 200 on a screen of 800 starts at 300, in the
  // middle, and 2000 starts at 0, with its top showing.
  const show = (newHeight: number) => {
    setHeight(newHeight)
    const place = { x: 0, y: Math.max(0, (screenHeight - newHeight) / 2) }
    start.value = place
    offset.value = place
  }

  // The gesture ends on the UI thread, but `onPress` belongs to the React Native thread and has to
  // be scheduled there.
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(onPress))
  const drag = Gesture.Pan()
    .averageTouches(true)
    .onUpdate(({ translationX, translationY }) => {
      // The translation is counted from the start of the gesture, so it is added to `start`, not
      // to the last offset.
      offset.value = { x: start.value.x + translationX, y: start.value.y + translationY }
    })
    .onEnd(settle)
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      // `event.scale` begins at 1 with each pinch: from 1.5, spreading to 2 would give 3 and is
      // held at 2.
      scale.value = Math.max(0.5, Math.min(2, startScale.value * event.scale))
    })
    .onEnd(() => {
      startScale.value = scale.value
      settle()
    })
  // The shift stands before the scale, so it is measured in screen points and is not enlarged.
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.value.x }, { translateY: offset.value.y }, { scale: scale.value }],
  }))
  // The first gesture to become active cancels the others.
  return (
    <GestureDetector gesture={Gesture.Race(tap, drag, pinch)}>
      <View style={styles.area} collapsable={false}>
        <Animated.View style={movement}>
          <AutoSizeFastImage
            source={{ uri: path }}
            width={width}
            priority="high"
            onHeightChange={show}
            onLoadEnd={() => setIsLoading(false)}
          />
        </Animated.View>
        {isLoading && (
          <View style={styles.loading}>
            <KQIndicator size="large" color={colors.white} />
          </View>
        )}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  area: { width: dimensions.sw, height: '100%', overflow: 'hidden' },
  loading: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
