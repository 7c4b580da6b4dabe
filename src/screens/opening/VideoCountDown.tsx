/*
 * Shows the seconds left inside a pill and calls onCompleted at zero or on a tap. One effect ticks
 * while isRunning is true, another watches the number it changes.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

type Props = {
  seconds: number
  isRunning: boolean
  onCompleted: () => void
  style?: StyleProp<ViewStyle>
}

/** Counts down beside the word "skip"; a tap ends it at once. */
export function VideoCountDown({ seconds, isRunning, onCompleted, style }: Props) {
  // seconds is only the starting value; changing the prop later doesn't reset the count.
  const [left, setLeft] = useState(seconds)
  // Calls the latest onCompleted without making it a dependency of the effect below.
  const complete = useEffectEvent(onCompleted)
  // The cleanup stops the timer on unmount or when isRunning turns false. The number then stays
  // where it was.
  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(() => setLeft((before) => before - 1), 1000)
    return () => clearInterval(timer)
  }, [isRunning])
  useEffect(() => {
    if (left === 0) complete()
  }, [left])
  return (
    <KQTouchableOpacity style={style} onPress={onCompleted} accessibilityRole="button">
      <View style={styles.pill}>
        <Text style={styles.text}>
          {'跳过  '}
          <Text style={styles.count}>{left}</Text>
        </Text>
      </View>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  pill: {
    width: 76,
    height: 26,
    borderRadius: 16,
    backgroundColor: '#00000033',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { color: colors.white, fontSize: 13 },
  count: { color: colors.warning },
})
