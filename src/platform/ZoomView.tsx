import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

export type ZoomViewProps = {
  children: ReactNode
  style?: StyleProp<ViewStyle>
  maxScale?: number
  onPress?: () => void
}

/** The content can be enlarged with two fingers or a double tap, and moved with one finger while it is enlarged. */
export function ZoomView({ children, style, maxScale = 4, onPress }: ZoomViewProps) {
  const [size, setSize] = useState({ width: 0, height: 0 })
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  const start = useSharedValue({ scale: 1, x: 0, y: 0 })

  const remember = () => {
    'worklet'
    start.value = { scale: scale.value, x: x.value, y: y.value }
  }
  /** Limits a movement, so that the enlarged content always fills the view. */
  const within = (offset: number, length: number) => {
    'worklet'
    const room = (length * (scale.value - 1)) / 2
    return Math.max(-room, Math.min(room, offset))
  }

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate((event) => {
      scale.value = Math.max(1, Math.min(maxScale, start.value.scale * event.scale))
      x.value = within(start.value.x, size.width)
      y.value = within(start.value.y, size.height)
    })
  const pan = Gesture.Pan()
    .onStart(remember)
    .onUpdate((event) => {
      x.value = within(start.value.x + event.translationX, size.width)
      y.value = within(start.value.y + event.translationY, size.height)
    })
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      scale.value = withTiming(scale.value > 1 ? 1 : 2)
      x.value = withTiming(0)
      y.value = withTiming(0)
    })
  const tap = Gesture.Tap().onEnd(() => {
    if (onPress) scheduleOnRN(onPress)
  })

  const transform = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }))
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout)
  return (
    <GestureDetector gesture={Gesture.Race(Gesture.Simultaneous(pinch, pan), Gesture.Exclusive(doubleTap, tap))}>
      <View style={[style, { overflow: 'hidden' }]} onLayout={measure} collapsable={false}>
        <Animated.View style={[{ flex: 1 }, transform]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  )
}
