import { type Ref, useImperativeHandle, useState } from 'react'
import { Animated, StyleSheet, type TextProps } from 'react-native'
import { colors } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { Text } from './basics'

export type ShakingTextHandle = { shake(options?: { onAnimatedEnd?: () => void }): void }

const AnimatedText = Animated.createAnimatedComponent(Text)
const SPRING = { toValue: 1, friction: 3, tension: 10, useNativeDriver: canUseNativeDriver }
const SWING = { inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1], outputRange: [0, -6, -8, 6, 8, 0] }

/** A text that moves to and fro when `shake` is called. */
export function ShakingText({ ref, style, ...props }: TextProps & { ref?: Ref<ShakingTextHandle> }) {
  const [swing] = useState(() => new Animated.Value(0))
  useImperativeHandle(ref, () => ({
    shake({ onAnimatedEnd } = {}) {
      swing.setValue(0)
      Animated.spring(swing, SPRING).start(({ finished }) => {
        if (finished) swing.setValue(0)
        onAnimatedEnd?.()
      })
    },
  }))
  return (
    <AnimatedText {...props} style={[styles.text, style, { transform: [{ translateX: swing.interpolate(SWING) }] }]} />
  )
}

const styles = StyleSheet.create({ text: { fontSize: 15, color: colors.title } })
