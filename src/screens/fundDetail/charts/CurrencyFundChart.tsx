/*
 * Charts a money-market fund's daily figures, with one tab for each measure and a bar of periods
 * below. The chosen period determines which days are requested; the chosen tab only determines
 * which field of those days is drawn. Days without a figure are dropped before the scale, dates
 * and line are computed. Until there is data, a notice takes the chart's place.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChartCanvas } from '@/components/charts/ChartCanvas'
import { ChartNotice } from '@/components/charts/ChartNotice'
import { getDates, inlineFrame, paddedScale, plot, scaleLabels } from '@/components/charts/chartGeometry'
import { DrawnLine } from '@/components/charts/DrawnLine'
import { useChosenPeriod } from '@/components/charts/usePeriodResults'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { Navigation } from '@/core/navigation'
import { type FundNavPoint, requestMoneyFundNetValueList } from '@/core/requests/funds'
import { chartColors, colors, dimensions } from '@/res'
import { pushToCurrencyFundHistoryNetScreen } from '../history/fundHistoryRoutes'
import { PageLink } from '../performance/PageLink'
import { FIRST_PERIOD, FundChartPeriods, showDay } from './chartPeriods'
import { PeriodBar } from './PeriodBar'

/**
 * A null from valueOf means that the day has no figure, and the chart then skips that day. Zero is
 * a real value and is drawn.
 */
type Measure = { text: string; unit: string; valueOf: (day: FundNavPoint) => number | null }

const MEASURES: Measure[] = [
  {
    text: '七日年化收益率',
    unit: '%',
    // The server's fraction becomes a percentage: 0.0215 is drawn as 2.15. The && lets null
    // through as null; multiplied directly, it would turn into 0 and be drawn as a real yield.
    valueOf: ({ accumulativeValue }) => accumulativeValue && accumulativeValue * 100,
  },
  { text: '每万份收益', unit: '', valueOf: ({ netValue }) => netValue },
]
/**
 * Built from MEASURES so that a tab's index also finds its measure.
 */
const TABS = MEASURES.map(({ text }) => ({ text, textStyle: { fontSize: 16 } }))

type CurrencyFundChartProps = { fundCode: string; fundName: string; navigation: Navigation }

/** The yield and the income of a money-market fund. One reply of the server serves both tabs. */
export function CurrencyFundChart({ fundCode, fundName, navigation }: CurrencyFundChartProps) {
  const [tab, setTab] = useState(0)
  // An empty reply is turned into null because an empty array is truthy and would bring up a chart
  // without a line instead of the notice.
  const { period, result, choose } = useChosenPeriod(FIRST_PERIOD, async (dateDuring) => {
    const days = await requestMoneyFundNetValueList({ fundCode, dateDuring })
    return days.length > 0 ? days : null
  })
  const { state, data, reload } = result
  return (
    <View style={styles.section}>
      <KQTabBar
        tabs={TABS}
        tabWidth={dimensions.sw / TABS.length}
        index={tab}
        onTabChange={(index) => {
          setTab(index)
          // Each change of tab goes back to the first period. The chart's key holds both tab and
          // period, so the chart is mounted afresh even if the period was the first one already.
          choose(FIRST_PERIOD)
        }}
        bottomLine
        indicatorWidthEqualTabWidth
        indicatorStyle={styles.indicator}
        style={styles.tabs}
      />
      <View style={styles.chart}>
        {data ? (
          <CurrencyChart key={`${tab} ${period}`} days={data} measure={MEASURES[tab]!} period={period} />
        ) : (
          <ChartNotice frame={inlineFrame} state={state === 'content' ? 'loading' : state} onReload={reload} />
        )}
      </View>
      <PeriodBar periods={FundChartPeriods.inline} selected={period} onSelect={choose} style={styles.periods} />
      <PageLink
        text="查看历史业绩及收益"
        onPress={() => pushToCurrencyFundHistoryNetScreen(navigation, { fundCode, fundName })}
      />
    </View>
  )
}

function CurrencyChart({ days, measure, period }: { days: FundNavPoint[]; measure: Measure; period: string }) {
  // Filters and converts in one pass, keeping each value with its day. Values of null, 2.1 and 2.3
  // leave two entries, so the line has two points and the dates under it come from the same two
  // days.
  const known = days.flatMap((day) => {
    const value = measure.valueOf(day)
    return value === null ? [] : [{ day: showDay(day.subDate, period), value }]
  })
  const values = known.map(({ value }) => value)
  // If no day has a value, the labels are left out, as a scale made from nothing has no meaning.
  // Lines of 1000 points or more are drawn thinner, at 0.6 instead of 1.5.
  const scale = paddedScale(values)
  return (
    <ChartCanvas
      frame={inlineFrame}
      labels={values.length > 0 ? scaleLabels(scale, 4, measure.unit) : []}
      labelsTo={dimensions.chartPercentsFromX}
      dates={getDates(
        known.map(({ day }) => day),
        inlineFrame,
      )}
    >
      <DrawnLine
        points={plot(values, scale, inlineFrame)}
        color={chartColors[0]}
        width={values.length < 1000 ? 1.5 : 0.6}
      />
    </ChartCanvas>
  )
}

const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  tabs: { marginBottom: 10 },
  indicator: { height: 1 },
  chart: { marginLeft: 10 },
  periods: { marginTop: 10, marginBottom: 22, paddingHorizontal: 12 },
})
