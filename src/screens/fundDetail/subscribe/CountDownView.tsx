/*
 * Shows the time left until a moment given in milliseconds, refreshed every second, and a closing
 * text once none is left. The hook supplies whole seconds, which countdownParts splits into
 * figures with their units.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'
import { countdownParts } from './subscribeRules'

/** Counts down to a moment, and says so when it has come. */
export function CountDownView({ end }: { end: number }) {
  const seconds = useSecondsUntil(end)
  if (seconds <= 0) return <Text style={styles.over}>暂停认购</Text>
  return (
    <>
      <Text style={styles.caption}>距离认购期结束还剩下</Text>
      <View style={styles.row}>
        {countdownParts(seconds).map(([figure, unit], index) => (
          <View key={unit} style={styles.part}>
            <Text style={[styles.figure, index > 0 ? styles.box : styles.days]}>{figure}</Text>
            <Text style={styles.unit}>{unit}</Text>
          </View>
        ))}
      </View>
    </>
  )
}

/** Read from the clock each time: a phone that sleeps holds timers back. */
function useSecondsUntil(end: number) {
  // Computed for the first render, so the right time shows at once and not after the timer's first
  // second.
  const [seconds, setSeconds] = useState(() => secondsUntil(end))
  useEffect(() => {
    const timer = setInterval(() => {
      const left = secondsUntil(end)
      setSeconds(left)
      // secondsUntil stops at 0, so a test for equality is enough to end the timer.
      if (left === 0) clearInterval(timer)
    }, 1000)
    // Also runs before the effect starts again for a new end. Without it the old timer would keep
    // writing the seconds of the former moment.
    return () => clearInterval(timer)
  }, [end])
  return seconds
}

/**
 * Rounded down to whole seconds: 1999 ms gives 1 and 999 ms gives 0, so the closing text may come
 * up to a second early. A moment in the past gives 0.
 */
const secondsUntil = (end: number) => Math.max(0, Math.floor((end - Date.now()) / 1000))

const styles = StyleSheet.create({
  over: { fontSize: 20, color: colors.white },
  caption: { marginBottom: 4, fontSize: 12, color: colors.placeholderWhite },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  part: { flexDirection: 'row', alignItems: 'baseline' },
  figure: { fontSize: 25, color: colors.white, fontVariant: ['tabular-nums'] },
  days: { paddingHorizontal: 3 },
  box: { width: 34, textAlign: 'center' },
  unit: { fontSize: 12, color: colors.placeholderWhite },
})
