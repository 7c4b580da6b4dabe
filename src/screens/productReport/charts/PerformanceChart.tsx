import { useEffect } from 'react'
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
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import { KQIndicatorWrapper } from '@/components/tabs/KQIndicatorWrapper'
import type { DatedAmount } from '@/core/requests/weeklyReport'
import { formatWan } from '@/platform/formatters'
import { colors, dimensions, texts } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { REPORT_GOLD } from '../reportColors'
import { ChartGrid } from './ChartGrid'
import {
  type Column,
  FRAME,
  generateColumnLineObjs,
  generateMaxMinGap,
  generatePercents,
  LABEL_SIZE,
  labelStep,
  shortDate,
} from './chartGeometry'

export type ChartState = 'loading' | 'empty' | 'error' | 'content'

type PerformanceChartProps = {
  chartData: DatedAmount[]
  chartState: ChartState
  onErrorPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A column for each period; a new list grows out of the base line. */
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
  const slot = GRID_WIDTH / items.length
  const every = labelStep([...items.map(amountOf), ...items.map(({ dataDate }) => shortDate(dataDate))], slot)
  const growth = useSharedValue(0)
  useEffect(() => {
    if (!items.length) return
    growth.set(0)
    growth.set(withDelay(200, withTiming(1, { duration: 300, easing: Easing.inOut(Easing.ease) })))
  }, [items, growth])
  return (
    <Svg width={WIDTH} height={FRAME.height}>
      <ChartGrid width={GRID_WIDTH} labels={generatePercents(scale, { divide: 10_000 })} />
      {generateColumnLineObjs(items, scale, GRID_WIDTH).map((column, index) => (
        <ChartColumnLine
          key={index}
          columnWidth={Math.min(20, slot * 0.7)}
          data={column}
          anim={growth}
          hasLabels={(items.length - 1 - index) % every === 0}
        />
      ))}
    </Svg>
  )
}

const amountOf = ({ allAmount }: DatedAmount) => formatWan(allAmount)

type ChartColumnLineProps = { columnWidth: number; data: Column; anim: SharedValue<number>; hasLabels: boolean }

function ChartColumnLine({ columnWidth, data, anim, hasLabels }: ChartColumnLineProps) {
  const { fromPoint, toPoint, length, groupData } = data
  const { x, y: base } = fromPoint
  const animatedProps = useAnimatedProps(() => ({ y2: base - length * anim.get() }))
  const text = { x, textAnchor: 'middle', fontFamily, fontSize: LABEL_SIZE, fill: colors.title } as const
  return (
    <>
      <AnimatedLine
        x1={x}
        x2={x}
        y1={base}
        stroke={REPORT_GOLD}
        strokeWidth={columnWidth}
        animatedProps={animatedProps}
      />
      {hasLabels && (
        <>
          <SvgText {...text} y={toPoint.y - 6}>
            {amountOf(groupData)}
          </SvgText>
          <SvgText {...text} y={base + 15}>
            {shortDate(groupData.dataDate)}
          </SvgText>
        </>
      )}
    </>
  )
}

const AnimatedLine = Animated.createAnimatedComponent(Line)

const WIDTH = dimensions.cw - 22
const GRID_WIDTH = WIDTH - FRAME.gridX

const styles = StyleSheet.create({
  frame: { width: WIDTH, height: FRAME.height, alignItems: 'center', justifyContent: 'center' },
})
