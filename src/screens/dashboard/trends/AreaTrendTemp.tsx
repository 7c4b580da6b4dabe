/*
 * Draws one measure of a trend as a bar chart with a card of figures below it. The chart type
 * looks up an entry in measures, which says what field to read from the records and how to word
 * it; bars, labels and rows are then derived from the same list, so their indexes match. BarChart
 * and both SelectedText fields share one selectData value, which carries the touched bar's period
 * and value to the card.
 */
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { BarChart } from '@/components/charts/BarChart'
import {
  barWidth,
  generateBottomDates,
  generateLineObjs,
  generateStarBottomDates,
  leastCount,
  topOfScale,
} from '@/components/charts/BarChartGeometry'
import { SelectedText } from '@/components/charts/SelectedText'
import { Empty } from '@/components/lists/Empty'
import type { TrendRecord } from '@/core/requests/manageRange'
import { colors, fontWeights } from '@/res'
import { quarterName } from '../figures'
import { BarChartType, measures } from './measures'

type AreaTrendTempProps = {
  chartType: BarChartType
  /** Sorted from old to new. */
  dataList: TrendRecord[]
}

/** A bar for each month, or for each quarter with stars. The figure below belongs to the bar that was touched last. */
export function AreaTrendTemp({ chartType, dataList }: AreaTrendTempProps) {
  // This hook has to stay above the early return for an empty list, as React needs the same hooks
  // in the same order on each render.
  const selectData = useSharedValue<{ period: string; value: string } | null>(null)
  if (dataList.length === 0) return <Empty style={styles.empty} />

  const { field, title, isAmount, format } = measures[chartType]
  const isQuarterly = chartType === BarChartType.StarAdvisorNum
  const periods = dataList.map(({ dataDate }) => (isQuarterly ? quarterName(dataDate) : dataDate.slice(0, 7)))
  // A null counts as 0 for the height of the bar, while the rows below pass the raw null to
  // format, so the text can still tell the two apart.
  const values = dataList.map((record) => record[field] ?? 0)
  const top = topOfScale(values, isAmount ? 1000 : leastCount(values))
  const width = barWidth(dataList.length, isQuarterly ? 36 : 12)
  // The bars are computed from the same top and width that BarChart receives; change them
  // together, or the bars no longer fit the scale.
  const bars = generateLineObjs(values, top, width)
  return (
    <View>
      <BarChart
        rows={dataList.map((record, index) => ({ period: `${periods[index]} ${title}`, value: format(record[field]) }))}
        layers={[{ bars, ...(isQuarterly ? quarterPaint : monthPaint) }]}
        barWidth={width}
        top={top}
        labels={isQuarterly ? generateStarBottomDates(periods, bars, QUARTER_LABEL) : generateBottomDates(periods)}
        selectData={selectData}
      />
      <View style={styles.card}>
        <SelectedText selectData={selectData} name="period" style={styles.period} />
        <SelectedText selectData={selectData} name="value" style={[styles.value, { width: isAmount ? 150 : 80 }]} />
      </View>
    </View>
  )
}

const monthPaint = { paint: ['#FFF9F7', '#FFCEBF'], selectedPaint: ['#FF9B7B', '#FF6737'] } as const
const quarterPaint = { paint: ['#FCFDFF', '#E0E6FF'], selectedPaint: ['#D7E8FF', '#6E8BFF'] } as const
/** Enough for "2030二季度" and a gap. */
const QUARTER_LABEL = 58

const styles = StyleSheet.create({
  empty: { height: 260 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '#FFFBF2',
  },
  period: { flex: 1, minWidth: 0, fontSize: 13, fontWeight: fontWeights.Semibold },
  value: { color: colors.title, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
