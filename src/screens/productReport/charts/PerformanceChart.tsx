import { Fragment, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Line, Text as SvgText } from 'react-native-svg'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import type { DatedAmount } from '@/core/requests/weeklyReport'
import { colors, dimensions, texts } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { ChartGrid } from './ChartGrid'
import {
  type Column,
  columnLabels,
  FRAME,
  generateColumnLineObjs,
  generateMaxMinGap,
  generatePercents,
  LABEL_SIZE,
} from './chartGeometry'

export type ChartState = 'loading' | 'empty' | 'error' | 'content'

type PerformanceChartProps = {
  chartData: DatedAmount[]
  chartState: ChartState
  onErrorPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A column for each period. When another list comes, the columns grow again. */
export function PerformanceChart({ chartData, chartState, onErrorPress, style }: PerformanceChartProps) {
  return (
    <View style={[styles.frame, style]}>
      {chartState === 'loading' && <KQIndicatorWrapper />}
      {chartState === 'empty' && <QueryLabelView icon="no-data" text={texts.defaultNoData} />}
      {chartState === 'error' && (
        <QueryLabelView icon="no-network" text={texts.networkErrorToReload} onPress={onErrorPress} />
      )}
      {chartState === 'content' && <Columns items={chartData} />}
    </View>
  )
}

function Columns({ items }: { items: DatedAmount[] }) {
  const scale = generateMaxMinGap(items)
  const columns = generateColumnLineObjs(items, scale, GRID_WIDTH)
  const growth = useSharedValue(0)
  useEffect(() => {
    if (!items.length) return
    growth.set(0)
    growth.set(withDelay(200, withTiming(1, { duration: 300, easing: Easing.inOut(Easing.ease) })))
  }, [items, growth])
  return (
    <Svg width={WIDTH} height={FRAME.height}>
      <ChartGrid width={GRID_WIDTH} labels={generatePercents(scale, { divide: 10_000 })} />
      {columns.map((column, index) => (
        <ChartColumnLine
          key={index}
          columnWidth={Math.min(20, (GRID_WIDTH / columns.length) * 0.7)}
          data={column}
          anim={growth}
        />
      ))}
      {columnLabels(columns).map(({ x, y, amount, date }) => (
        <Fragment key={x}>
          <SvgText {...label} x={x} y={y}>
            {amount}
          </SvgText>
          <SvgText {...label} x={x} y={FRAME.base + 15}>
            {date}
          </SvgText>
        </Fragment>
      ))}
    </Svg>
  )
}

type ChartColumnLineProps = { columnWidth: number; data: Column; anim: SharedValue<number> }

function ChartColumnLine({ columnWidth, data: { fromPoint, length }, anim }: ChartColumnLineProps) {
  const { x, y } = fromPoint
  const animatedProps = useAnimatedProps(() => ({ y2: y - length * anim.get() }))
  return (
    <AnimatedLine x1={x} x2={x} y1={y} stroke={colors.gold} strokeWidth={columnWidth} animatedProps={animatedProps} />
  )
}

const label = { textAnchor: 'middle', fontFamily, fontSize: LABEL_SIZE, fill: colors.title } as const

const AnimatedLine = Animated.createAnimatedComponent(Line)

const WIDTH = dimensions.cw - 6
/** The space on the right is for the newest column's amount, which may be wider than the column's place. */
const GRID_WIDTH = WIDTH - FRAME.gridX - 16

const styles = StyleSheet.create({
  frame: { width: WIDTH, height: FRAME.height, alignItems: 'center', justifyContent: 'center' },
})
