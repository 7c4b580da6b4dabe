import { useEffect } from 'react'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Path, Text as SvgText } from 'react-native-svg'
import { type RingArc, ringArcs } from '@/components/ringArcs'
import { colors } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import type { HoldAssetSlice } from './overviewRules'

const SIZE = 130
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 50
const GAP = 0.8
/** Radians that are drawn in a millisecond. */
const SPEED = 0.9 / RADIUS

/** Font size times letters that fit into the ring; a longer figure is written smaller. */
const ROOM = 152

const AnimatedPath = Animated.createAnimatedComponent(Path)

type HoldAssetPieChartProps = { data: HoldAssetSlice[]; text1: string; text2: string }

/** A ring of what the friend holds. It draws itself around two lines of text, again whenever the figures change. */
export function HoldAssetPieChart({ data, text1, text2 }: HoldAssetPieChartProps) {
  const arcs = ringArcs(data, CENTRE, RADIUS)
  // Beside an empty arc a gap would look like a crack.
  const gap = data.length > 1 && data.every(({ value }) => value > 0) ? GAP : 0

  const drawnAngle = useSharedValue(0)
  const figures = JSON.stringify(data)
  // biome-ignore lint/correctness/useExhaustiveDependencies: new figures draw the ring anew
  useEffect(() => {
    const turn = 2 * Math.PI
    drawnAngle.set(0)
    drawnAngle.set(withTiming(turn, { duration: turn / SPEED, easing: Easing.linear }))
  }, [figures, drawnAngle])

  return (
    <Svg width={SIZE} height={SIZE}>
      {arcs.map((arc, index) => (
        <Arc key={index} arc={arc} gap={gap} drawnAngle={drawnAngle} />
      ))}
      <SvgText {...textStyle} x={CENTRE.x} y={60} fill={colors.contentLight}>
        {text1}
      </SvgText>
      <SvgText {...textStyle} x={CENTRE.x} y={80} fontSize={Math.min(12, ROOM / text2.length)} fill={colors.title}>
        {text2}
      </SvgText>
    </Svg>
  )
}

function Arc({ arc, gap, drawnAngle }: { arc: RingArc; gap: number; drawnAngle: SharedValue<number> }) {
  const { d, color, startAngle, arcLength } = arc
  const length = Math.max(0, arcLength - gap)
  const animatedProps = useAnimatedProps(() => {
    const drawn = (drawnAngle.get() - startAngle) * RADIUS
    return { strokeDashoffset: length - Math.min(length, Math.max(0, drawn)) }
  })
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={15}
      strokeDasharray={[length, arcLength]}
      animatedProps={animatedProps}
    />
  )
}

const textStyle = { fontSize: 12, fontFamily, textAnchor: 'middle' } as const
