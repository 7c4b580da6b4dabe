import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Line, type LineProps } from 'react-native-svg'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'
import { type DialTick, dialTicks, litTicks } from './dialTicks'

type DialPlateViewProps = {
  /** The value shown, from 0 to 1. */
  rate?: number
  /** Lights the ticks, one after the other. */
  startAnimated: boolean
  startColor?: string
  endColor?: string
  lineNums?: number
}

/** A dial that shows how much of the needed cover a family has. */
export function DialPlateView({
  rate = 0,
  startAnimated,
  startColor = '#FFA556',
  endColor = '#5078ED',
  lineNums = 50,
}: DialPlateViewProps) {
  const lit = useSharedValue(0)
  useEffect(() => {
    if (startAnimated) lit.set(withTiming(1, { duration: 1000, easing: Easing.linear }))
  }, [startAnimated, lit])

  const ticks = dialTicks({ lineNums, startColor, endColor })
  const count = litTicks(rate, lineNums)
  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE}>
        {ticks.map((tick, index) => (
          <Line key={index} {...lineOf(tick)} stroke={colors.line} />
        ))}
        {ticks.slice(0, count).map((tick, index) => (
          <LitTick key={index} tick={tick} from={index / count} to={(index + 1) / count} lit={lit} />
        ))}
      </Svg>
      <View style={styles.centre}>
        <Text style={styles.rate}>{Math.round(rate * 100)}</Text>
        <Text style={styles.label}>保障程度</Text>
      </View>
      <View style={styles.ends}>
        <Text style={[styles.end, { color: startColor }]}>无保障</Text>
        <Text style={[styles.end, { color: endColor }]}>保障充足</Text>
      </View>
    </View>
  )
}

const AnimatedLine = Animated.createAnimatedComponent(Line)

/** A tick that lights up while the animation runs from one value to another, both between 0 and 1. */
type LitTickProps = { tick: DialTick; from: number; to: number; lit: SharedValue<number> }

function LitTick({ tick, from, to, lit }: LitTickProps) {
  const animatedProps = useAnimatedProps(() => ({
    strokeOpacity: Math.min(Math.max((lit.get() - from) / (to - from), 0), 1),
  }))
  return <AnimatedLine {...lineOf(tick)} stroke={tick.color} animatedProps={animatedProps} />
}

const lineOf = ({ from, to }: DialTick): LineProps => ({
  x1: from.x,
  y1: from.y,
  x2: to.x,
  y2: to.y,
  strokeWidth: 3,
  strokeLinecap: 'round',
})

const SIZE = 180

const styles = StyleSheet.create({
  box: { alignSelf: 'center', alignItems: 'center', width: 236 },
  centre: { position: 'absolute', top: 0, height: SIZE, justifyContent: 'center', alignItems: 'center' },
  rate: { fontSize: 40, fontWeight: fontWeights.Bold, color: colors.title, fontVariant: ['tabular-nums'] },
  label: { marginTop: 2, fontSize: 12, color: colors.contentLight },
  ends: { flexDirection: 'row', justifyContent: 'space-between', width: '100%', marginTop: -12, paddingLeft: 16 },
  end: { fontSize: 16 },
})
