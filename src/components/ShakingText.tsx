import { type Ref, useImperativeHandle } from 'react'
import { StyleSheet, type TextProps } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from './basics'

export type ShakingTextHandle = { shake(options?: { onAnimatedEnd?: () => void }): void }

const AnimatedText = Animated.createAnimatedComponent(Text)
const SPRING = { stiffness: 121.6, damping: 10, mass: 1 }

/** A hint that shakes its head when its owner calls `shake`. */
export function ShakingText({ ref, style, ...props }: TextProps & { ref?: Ref<ShakingTextHandle> }) {
  const swing = useSharedValue(0)

  useImperativeHandle(ref, () => ({
    shake({ onAnimatedEnd } = {}) {
      const end = () => onAnimatedEnd?.()
      swing.set(0)
      swing.set(
        withSpring(1, SPRING, (isFinished) => {
          if (isFinished) swing.set(0)
          scheduleOnRN(end)
        }),
      )
    },
  }))

  const shaking = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(swing.get(), [0, 0.2, 0.4, 0.6, 0.8, 1], [0, -6, -8, 6, 8, 0]) }],
  }))
  return <AnimatedText {...props} style={[styles.text, style, shaking]} />
}

const styles = StyleSheet.create({ text: { fontSize: 15 } })
