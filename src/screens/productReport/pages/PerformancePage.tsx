import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { isWaiting, type QueryResult } from '@/components/lists/queryResult'
import type { PerformanceList, WeekTrade } from '@/core/requests/weeklyReport'
import { colors } from '@/res'
import { type ChartState, PerformanceChart } from '@/screens/productReport/charts/PerformanceChart'
import { PerformanceChartHeadView } from '@/screens/productReport/charts/PerformanceChartHeadView'
import { PerformanceRankingView } from './PerformanceRankingView'
import { ReportCard, ReportPage, type ReportPageProps } from './ReportPage'

const PERIODS = ['周', '月', '年']

type RerformancePageProps = ReportPageProps & {
  /** The chosen period: 0 is the week, 1 the month, 2 the year. */
  periodIndex: number
  onPeriodChange: (index: number) => void
  performance: QueryResult<PerformanceList>
  weekTradeData?: WeekTrade
  /** Loads again what failed. The chart shows its own error, so it always gets this. */
  onChartReload: () => void
}

/** Sales by week, month or year with the advisor's rank, and the kinds of funds traded in the week. */
export function RerformancePage(props: RerformancePageProps) {
  const { periodIndex, onPeriodChange, performance, weekTradeData, onChartReload, ...page } = props
  const { data } = performance
  const items = data?.yeJiList ?? []
  const unloaded: ChartState = isWaiting(performance) ? 'loading' : 'error'
  const loaded: ChartState = items.length ? 'content' : 'empty'
  return (
    <ReportPage {...page} tipStr="上滑查看管理规模">
      <ReportCard style={styles.card}>
        <View>
          <PerformanceChartHeadView tabs={PERIODS} selected={periodIndex} onTabChange={onPeriodChange} />
          <Text style={styles.unit}>单位：万</Text>
          <PerformanceChart
            style={styles.chart}
            chartData={items}
            chartState={data ? loaded : unloaded}
            onErrorPress={onChartReload}
          />
        </View>
        <PerformanceRankingView rankData={data?.rankMap} weekTradeData={weekTradeData} period={PERIODS[periodIndex]!} />
      </ReportCard>
    </ReportPage>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: 20, paddingBottom: 28 },
  unit: { marginTop: 8, marginBottom: 4, fontSize: 12, color: colors.subtitle },
  chart: { marginLeft: -10, marginRight: -12 },
})
