import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Line, Path, Text as SvgText, type TextAnchor } from 'react-native-svg'
import { toFixedDecimals } from '@/platform/formatters'
import { type Figure, yuanToWan } from '@/platform/money'
import { colors, dimensions } from '@/res'
import { isIOS } from '@/res/device'
import { fontFamily } from '@/res/fontFamily'
import { balanceAxis } from './balanceAxis'

/** A label below the chart for the point at the given index. */
export type PlaceLabel = { place: number; text: string; anchor: TextAnchor }

type BalanceChartProps = {
  /** Yuan, in the order of time. */
  amounts: Figure[]
  rows: number
  labels: PlaceLabel[]
  /** The index of a point to mark, such as the year of retirement. */
  markedPlace?: number
  topTitle: string
  bottomTitle: string
  width?: number
  style?: StyleProp<ViewStyle>
}

const HEIGHT = Math.min(280, (dimensions.sw * 140) / 345 + 90)
const LEFT = 50
const TOP = 40
const BOTTOM = HEIGHT - 50
const INK = '#333333'

/** The balance of an account over time, drawn from left to right. */
export function BalanceChart({
  amounts,
  rows,
  labels,
  markedPlace = -1,
  topTitle,
  bottomTitle,
  width = 0,
  style,
}: BalanceChartProps) {
  const chartWidth = width > 0 ? width - 20 : dimensions.sw - 40
  const right = chartWidth - 20
  const values = amounts.map((amount) => yuanToWan(amount) || 0)
  const axis = balanceAxis(values, rows)
  const xOf = (place: number) => LEFT + (place * (right - LEFT)) / Math.max(1, values.length - 1)
  const rowAt = (row: number) => TOP + (row * (BOTTOM - TOP)) / rows
  const points = axis
    ? values.map((value, place) => ({
        x: xOf(place),
        y: BOTTOM - ((value - axis.min) / (axis.max - axis.min || 1)) * (BOTTOM - TOP),
      }))
    : []
  const line = points.map(({ x, y }) => `${x.toFixed(2)} ${y.toFixed(2)}`).join('L')

  return (
    <View style={[styles.chart, style]}>
      <Svg width={chartWidth} height={HEIGHT}>
        {Array.from({ length: rows + 1 }, (_, row) => (
          <Line
            key={row}
            {...grid}
            x1={LEFT}
            x2={right}
            y1={rowAt(row)}
            y2={rowAt(row)}
            strokeDasharray={row < rows ? [2.5, 2.5] : undefined}
          />
        ))}
        <Line {...grid} x1={LEFT} x2={LEFT} y1={TOP} y2={BOTTOM} />
        <SvgText {...title} x={15} y={15}>
          {topTitle}
        </SvgText>
        <SvgText {...title} x={right} y={HEIGHT - 10} textAnchor="end">
          {bottomTitle}
        </SvgText>
        {axis &&
          Array.from({ length: rows + 1 }, (_, row) => (
            <SvgText key={row} {...small} x={LEFT - 10} y={rowAt(row) + 3.5} textAnchor="end">
              {toFixedDecimals(axis.max - (row * (axis.max - axis.min)) / rows, 0)}
            </SvgText>
          ))}
        {labels.map(({ place, text, anchor }) => (
          <SvgText key={place} {...small} x={anchor === 'end' ? right : xOf(place)} y={HEIGHT - 30} textAnchor={anchor}>
            {text}
          </SvgText>
        ))}
        {points.length > 0 && (
          <DrawnLine
            key={line}
            path={`M${line}`}
            length={lengthOf(points)}
            markedX={markedPlace < 0 ? null : xOf(markedPlace)}
          />
        )}
      </Svg>
    </View>
  )
}

type Point = { x: number; y: number }
const lengthOf = (points: Point[]) =>
  points.reduce((sum, { x, y }, index) => {
    const previous = points[index - 1]
    return previous ? sum + Math.hypot(x - previous.x, y - previous.y) : 0
  }, 0)

const AnimatedPath = Animated.createAnimatedComponent(Path)
const AnimatedLine = Animated.createAnimatedComponent(Line)
const DRAWING = { duration: 2000, easing: Easing.inOut(Easing.quad) }

type DrawnLineProps = { path: string; length: number; markedX: number | null }

/** Draws the line once. Another line needs another key. */
function DrawnLine({ path, length, markedX }: DrawnLineProps) {
  const progress = useSharedValue(0)
  useEffect(() => progress.set(withTiming(1, DRAWING)), [progress])
  const drawing = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - progress.get()) }))
  return (
    <>
      {markedX !== null && <Marker x={markedX} progress={progress} />}
      <AnimatedPath
        d={path}
        fill="none"
        stroke="#3356D9"
        strokeWidth={1}
        strokeLinejoin="round"
        strokeDasharray={[length, length]}
        animatedProps={drawing}
      />
    </>
  )
}

function Marker({ x, progress }: { x: number; progress: SharedValue<number> }) {
  const appearing = useAnimatedProps(() => ({ opacity: progress.get() }))
  return (
    <AnimatedLine x1={x} x2={x} y1={TOP} y2={BOTTOM} stroke={colors.red} strokeWidth={1} animatedProps={appearing} />
  )
}

const grid = { stroke: colors.line, strokeOpacity: 0.8, strokeWidth: isIOS ? 0.8 : 0.5 }
const title = { fontFamily, fontSize: 14, fill: INK }
const small = { fontFamily, fontSize: 10, fill: INK }

const styles = StyleSheet.create({ chart: { width: dimensions.sw - 40, height: HEIGHT, marginTop: 10 } })
