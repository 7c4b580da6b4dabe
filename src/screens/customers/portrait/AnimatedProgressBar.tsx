import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { validProgress } from '@/components/charts/progressShares'
import { colors, dimensions, gradients } from '@/res'

type AnimatedProgressBarProps = {
  title: string
  /** Shown after the title. */
  personNum?: string
  percent: number
  style?: StyleProp<ViewStyle>
}

/** A share that grows to its length when it is first shown. */
export function AnimatedProgressBar({ title, personNum, percent, style }: AnimatedProgressBarProps) {
  // A very small share still shows.
  const length = percent > 0 ? Math.max(5, validProgress(percent)) : 0
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withDelay(200, withTiming(1, { duration: 300, easing: Easing.out(Easing.quad) })))
  }, [progress])
  const fillStyle = useAnimatedStyle(() => ({ width: `${length * progress.get()}%` }))
  const textStyle = useAnimatedStyle(() => ({ opacity: progress.get() }))
  return (
    <View style={[styles.panel, style]}>
      <Text style={styles.title}>
        {title}
        {personNum ? <Text style={styles.count}>{`  ${personNum}人`}</Text> : null}
      </Text>
      <View style={styles.row}>
        <View style={styles.track}>
          <Animated.View style={[styles.fill, fillStyle]}>
            <LinearGradient
              colors={gradients.primary}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.gradient}
            />
          </Animated.View>
        </View>
        <Animated.View style={[styles.percent, textStyle]}>
          <Text style={styles.percentText}>{`${percent}%`}</Text>
        </Animated.View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: dimensions.h, marginVertical: 10 },
  title: { fontSize: 14, color: colors.title },
  count: { color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  track: { flex: 1, height: 10, borderRadius: 5, backgroundColor: colors.background },
  fill: { height: 10, borderRadius: 5, overflow: 'hidden' },
  gradient: { flex: 1 },
  percent: { width: 60, marginLeft: 10 },
  percentText: { textAlign: 'right', fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
})
