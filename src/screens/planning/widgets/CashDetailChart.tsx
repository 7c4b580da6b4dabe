import type { StyleProp, ViewStyle } from 'react-native'
import type { Figure } from '@/platform/money'
import { BalanceChart, type PlaceLabel } from './BalanceChart'

type CashDetailChartProps = {
  chartData?: { age: Figure; pensionAmount: Figure }[]
  retireAge?: Figure
  width?: number
  style?: StyleProp<ViewStyle>
}

const NONE: never[] = []

/** A pension account by age; the year of retirement is marked. */
export function CashDetailChart({ chartData = NONE, retireAge, width, style }: CashDetailChartProps) {
  const ages = chartData.map(({ age }) => String(age ?? ''))
  const retirement = ages.indexOf(String(retireAge))
  return (
    <BalanceChart
      amounts={chartData.map(({ pensionAmount }) => pensionAmount)}
      rows={4}
      labels={ageLabels(ages, retirement)}
      markedPlace={retirement}
      topTitle="账户余额(万元)"
      bottomTitle="年龄"
      width={width}
      style={style}
    />
  )
}

/** The labelled points: the first, the last and the year of retirement, or all if there are only a few. */
function ageLabels(ages: string[], retirement: number): PlaceLabel[] {
  const last = ages.length - 1
  return ages
    .map((text, place) => ({ text, place, anchor: place === last ? 'end' : place === 0 ? 'start' : 'middle' }) as const)
    .filter(({ place }) => last < 3 || place === 0 || place === retirement || place === last)
}
