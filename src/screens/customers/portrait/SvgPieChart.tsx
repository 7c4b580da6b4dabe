import { type Ref, useImperativeHandle } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import Svg, { Path, Text as SvgText } from 'react-native-svg'
import { DrawnArc } from '@/components/charts/DrawnArc'
import { type Point, ringArcs, ringPoint } from '@/components/charts/ringArcs'
import { type RingLabel, ringLabels } from '@/components/charts/ringLabels'
import { formatShare } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'

export type PieItem = { value: number; color: string; label: string }

/** Nothing but an empty place shows until `startAnimated` is called; each call draws the ring anew. */
export type SvgPieChartHandle = { startAnimated(): void }

type SvgPieChartProps = {
  ref?: Ref<SvgPieChartHandle>
  data: PieItem[]
  style?: StyleProp<ViewStyle>
  /** Arcs are drawn one after another, or all at once. */
  animationType?: 'sequence' | 'parallel'
  /** Points of the ring's length drawn in a millisecond, for arcs drawn one after another. */
  sequencAnimationSpeed?: number
  /** Milliseconds for arcs drawn all at once. */
  parallelAnimationDuration?: number
  /** Decimals of the shares. */
  toFixed?: number
  /** Leader lines begin within the ring, or beside it. */
  isUseCircleInnerLine?: boolean
}

const WIDTH = dimensions.sw - 20
const CENTRE = { x: WIDTH / 2, y: 92.5 }
const RADIUS = 44.5
const STROKE = 23
const EDGE = RADIUS + STROKE / 2
/** Labels low in the ring reach below the box. */
const DRAWING_HEIGHT = 200

/** A ring of shares, each with a line to its label. */
export function SvgPieChart({
  ref,
  data,
  style,
  animationType = 'sequence',
  sequencAnimationSpeed = 0.6,
  parallelAnimationDuration = 1000,
  toFixed = 2,
  isUseCircleInnerLine = true,
}: SvgPieChartProps) {
  const progress = useSharedValue(0)
  const labelOpacity = useSharedValue(0)
  const arcs = ringArcs(data, CENTRE, RADIUS)
  const sum = data.reduce((total, { value }) => total + value, 0)
  const labels = sum > 0 ? ringLabels(arcs) : []

  useImperativeHandle(ref, () => ({
    startAnimated() {
      const duration =
        animationType === 'sequence' ? (2 * Math.PI * RADIUS) / sequencAnimationSpeed : parallelAnimationDuration
      progress.set(0)
      labelOpacity.set(0)
      progress.set(withDelay(100, withTiming(1, { duration, easing: Easing.linear })))
      labelOpacity.set(withDelay(100 + duration, withTiming(1, { duration: 150 })))
    },
  }))
  const labelStyle = useAnimatedStyle(() => ({ opacity: labelOpacity.get() }))

  return (
    <View style={[styles.box, style]}>
      <View style={styles.drawing}>
        <Svg width={WIDTH} height={DRAWING_HEIGHT}>
          {arcs.map((arc, index) => (
            <DrawnArc key={index} arc={arc} strokeWidth={STROKE} progress={progress} order={animationType} />
          ))}
        </Svg>
        <Animated.View style={[styles.labels, labelStyle]}>
          <Svg width={WIDTH} height={DRAWING_HEIGHT}>
            {labels.map((place, index) => {
              const { value, color, label } = data[index]!
              const share = formatShare(value / sum, toFixed)
              return <Label key={index} {...{ place, color, share, label, isUseCircleInnerLine }} />
            })}
          </Svg>
        </Animated.View>
      </View>
    </View>
  )
}

type LabelProps = { place: RingLabel; color: string; share: string; label: string; isUseCircleInnerLine: boolean }

function Label({ place: { quarter, angle, middle }, color, share, label, isUseCircleInnerLine }: LabelProps) {
  const at = (radius: number, direction: number) => ringPoint(CENTRE, radius, direction)
  const bend = at(EDGE + 5, middle)
  const end = at(EDGE + 20, angle)
  const start = isUseCircleInnerLine ? `M ${pair(at(RADIUS, middle))} L` : 'M'
  const { dx, dy, textAnchor } = textPlaces[quarter]
  const text = { x: end.x + dx, fontSize: 12, fontFamily, textAnchor }
  return (
    <>
      <Path
        d={`${start} ${pair(bend)} S ${pair(at(EDGE + 17, middle))} ${pair(end)}`}
        fill="none"
        stroke={color}
        strokeWidth={1}
      />
      <SvgText {...text} y={end.y + dy} fill={colors.title}>
        {share}
      </SvgText>
      <SvgText {...text} y={end.y + dy + 16} fill={colors.content}>
        {label}
      </SvgText>
    </>
  )
}

const pair = ({ x, y }: Point) => `${x} ${y}`

const textPlaces = {
  rightUp: { dx: 3, dy: 3, textAnchor: 'start' },
  rightDown: { dx: 6, dy: 5, textAnchor: 'start' },
  leftDown: { dx: -10, dy: 5, textAnchor: 'end' },
  leftUp: { dx: -10, dy: 4, textAnchor: 'end' },
} as const

const styles = StyleSheet.create({
  box: { width: WIDTH, height: 185, alignItems: 'center' },
  drawing: { width: WIDTH, height: DRAWING_HEIGHT },
  labels: { position: 'absolute', top: 0, left: 0 },
})
