import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { colors } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { Text } from './basics'

export type ToasterHandle = { show(text: string, options?: { duration: number }): void }

/** Shows short messages inside the view that contains it. */
export function Toaster({ ref }: { ref?: Ref<ToasterHandle> }) {
  const [text, setText] = useState('')
  const [opacity] = useState(() => new Animated.Value(0))
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: canUseNativeDriver }).start()

  useImperativeHandle(ref, () => ({
    show(next, { duration } = { duration: 2000 }) {
      setText(next)
      fadeTo(1)
      clearTimeout(timer.current)
      timer.current = setTimeout(() => fadeTo(0), duration)
    },
  }))
  useEffect(() => () => clearTimeout(timer.current), [])

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.box, { opacity }]}>
        <Text style={styles.text}>{text}</Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
  box: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: '#000000cc', borderRadius: 4 },
  text: { color: colors.white },
})
