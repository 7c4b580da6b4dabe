import { useEffect, useId } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Circle, Defs, LinearGradient, Path, Polygon, Stop, Text } from 'react-native-svg'
import type { DatedAmount } from '@/core/requests/weeklyReport'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { CHART_TEXT, REPORT_RED } from '../reportColors'
import { ChartGrid } from './ChartGrid'
import {
  calculateLineLength,
  FRAME,
  generateMaxMinGap,
  generatePercents,
  heightOf,
  type Point,
  shortDate,
} from './chartGeometry'

type DealsChartProps = { chartData: DatedAmount[]; style?: StyleProp<ViewStyle> }

/** The sales of each day, as a line that draws itself. */
export function DealsChart({ chartData, style }: DealsChartProps) {
  const gradientId = `deals${useId().replaceAll(/\W/g, '')}`
  const scale = generateMaxMinGap(chartData)
  const labels = chartData.length ? generatePercents(scale, { toFixed: 0 }) : []
  const space = (GRID_WIDTH - 2 * INSET) / Math.max(1, chartData.length - 1)
  const points = chartData.map(({ allAmount }, index) => ({
    x: FRAME.gridX + INSET + index * space,
    y: heightOf(allAmount, scale),
  }))
  return (
    <View style={style}>
      <Svg width={WIDTH} height={FRAME.height}>
        <Defs>
          <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={FRAME.top} y2={FRAME.base}>
            <Stop offset="0" stopColor="#FFF3F2" />
            <Stop offset="1" stopColor={colors.white} />
          </LinearGradient>
        </Defs>
        {points.length > 1 && <Polygon points={areaBelow(points)} fill={`url(#${gradientId})`} />}
        <ChartGrid width={GRID_WIDTH} labels={labels} />
        <DrawnLine points={points} />
        {points.map(({ x, y }) => (
          <Circle key={x} cx={x} cy={y} r={5.5} fill={REPORT_RED} stroke={colors.white} strokeWidth={1} />
        ))}
        {points.map(({ x }, index) => (
          <Text
            key={x}
            x={x}
            y={FRAME.height - 10}
            textAnchor="middle"
            fontFamily={fontFamily}
            fontSize={10}
            fill={CHART_TEXT}
          >
            {shortDate(chartData[index]!.dataDate)}
          </Text>
        ))}
      </Svg>
    </View>
  )
}

function DrawnLine({ points }: { points: Point[] }) {
  const d = points.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x} ${y}`).join('')
  const length = calculateLineLength(points)
  const drawn = useSharedValue(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another line is drawn anew
  useEffect(() => {
    drawn.set(0)
    drawn.set(withTiming(1, { duration: 1000, easing: Easing.inOut(Easing.ease) }))
  }, [d, drawn])
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - drawn.get()) }))
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={REPORT_RED}
      strokeWidth={1}
      strokeLinejoin="round"
      strokeDasharray={[length, length]}
      animatedProps={animatedProps}
    />
  )
}

function areaBelow(points: Point[]) {
  const corners = [{ x: points[0]!.x, y: FRAME.base }, ...points, { x: points.at(-1)!.x, y: FRAME.base }]
  return corners.map(({ x, y }) => `${x},${y}`).join(' ')
}

const AnimatedPath = Animated.createAnimatedComponent(Path)

const WIDTH = dimensions.cw - 28
const GRID_WIDTH = WIDTH - FRAME.gridX - 10
/** The space between the line and both ends of the grid. */
const INSET = 15
