import type { StyleProp, ViewStyle } from 'react-native'
import type { Figure } from '@/platform/money'
import { BalanceChart } from './BalanceChart'
import { labelledPlaces } from './balanceAxis'

type VQSvgLineChartProps = {
  chartData?: { xValue: Figure; yValue: Figure }[]
  topTitle?: string
  bottomTitle?: string
  width?: number
  style?: StyleProp<ViewStyle>
}

const NONE: never[] = []

/** An account over ages or years. */
export function VQSvgLineChart({
  chartData = NONE,
  topTitle = '账户余额(万元)',
  bottomTitle = '年龄',
  width,
  style,
}: VQSvgLineChartProps) {
  const last = chartData.length - 1
  return (
    <BalanceChart
      amounts={chartData.map(({ yValue }) => yValue)}
      rows={6}
      labels={labelledPlaces(chartData.map(({ xValue }) => Number(xValue))).map((place) => ({
        place,
        text: String(chartData[place]?.xValue ?? ''),
        anchor: place === last ? 'end' : 'middle',
      }))}
      topTitle={topTitle}
      bottomTitle={bottomTitle}
      width={width}
      style={style}
    />
  )
}
