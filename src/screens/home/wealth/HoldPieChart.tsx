import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { Text } from '@/components/basics'
import { type RingArc, type RingItem, ringArcs } from '@/components/ringArcs'
import { colors } from '@/res'

const SIZE = 90
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 40
/** How much of the ring's length is drawn in a millisecond, one arc after another. */
const SPEED = 0.9

const AnimatedPath = Animated.createAnimatedComponent(Path)

type HoldPieChartProps = {
  data: RingItem[]
  text1: string
  text1Color?: string
  text2: string
  text2Color?: string
}

/** A small ring that draws itself, around two lines of text. */
export function HoldPieChart({
  data,
  text1,
  text1Color = colors.white,
  text2,
  text2Color = '#E3BE86',
}: HoldPieChartProps) {
  const drawn = useSharedValue(0)
  const arcs = ringArcs(data, CENTRE, RADIUS)
  const length = arcs.reduce((sum, { arcLength }) => sum + arcLength, 0)
  const shares = JSON.stringify(data)

  // biome-ignore lint/correctness/useExhaustiveDependencies: other shares draw themselves anew, the same ones don't
  useEffect(() => {
    drawn.set(0)
    drawn.set(withTiming(length, { duration: length / SPEED, easing: Easing.linear }))
  }, [shares, length, drawn])

  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE}>
        {arcs.map((arc, index) => (
          <Arc key={index} arc={arc} drawn={drawn} />
        ))}
      </Svg>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.text1, { color: text1Color, fontSize: sizeWithin(text1) }]}>
          {text1}
        </Text>
        <Text style={[styles.text2, { color: text2Color }]}>{text2}</Text>
      </View>
    </View>
  )
}

/** Long figures get smaller, so that they stay within the ring. */
const sizeWithin = (text: string) => Math.min(12, 125 / text.length)

function Arc({ arc: { d, color, startAngle, arcLength }, drawn }: { arc: RingArc; drawn: SharedValue<number> }) {
  const animatedProps = useAnimatedProps(() => {
    const ownPart = drawn.get() - startAngle * RADIUS
    return { strokeDashoffset: arcLength - Math.min(Math.max(ownPart, 0), arcLength) }
  })
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={5}
      strokeDasharray={[arcLength, arcLength]}
      animatedProps={animatedProps}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  texts: { position: 'absolute', top: 26, right: 8, left: 8, alignItems: 'center' },
  text1: { lineHeight: 18, fontVariant: ['tabular-nums'] },
  text2: { fontSize: 13, lineHeight: 20 },
})
