import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

export type VideoCountDownHandle = {
  /** Whole seconds, two or more; the pill begins one below. */
  start(options: { duration: number; onCompleted: () => void }): void
}

type Props = {
  ref: Ref<VideoCountDownHandle>
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  onSkipPress?: () => void
}

/** Counts down beside the word "skip"; its end and a tap on it complete it alike, and only once. */
export function VideoCountDown({ ref, style, contentStyle, onSkipPress }: Props) {
  const [count, setCount] = useState<number | null>(null)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const complete = useRef<(() => void) | null>(null)
  useEffect(() => () => clearInterval(timer.current), [])

  const finish = () => {
    clearInterval(timer.current)
    const onCompleted = complete.current
    complete.current = null
    onCompleted?.()
  }

  useImperativeHandle(ref, () => ({
    start({ duration, onCompleted }) {
      let current = Math.round(duration) - 1
      complete.current = onCompleted
      setCount(current)
      clearInterval(timer.current)
      timer.current = setInterval(() => {
        current -= 1
        setCount(current)
        if (current === 0) finish()
      }, 1000)
    },
  }))

  if (count === null) return null
  const skip = () => {
    onSkipPress?.()
    finish()
  }
  return (
    <KQTouchableOpacity style={[styles.area, style]} onPress={skip} accessibilityRole="button">
      <View style={contentStyle}>
        <Text style={styles.text}>
          {'跳过  '}
          <Text style={styles.count}>{count}</Text>
        </Text>
      </View>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  text: { color: colors.white, fontSize: 13 },
  count: { color: colors.warning },
})
