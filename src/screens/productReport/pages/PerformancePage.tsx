import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { useQueryPerformanceList, type WeekTrade } from '@/core/requests/weeklyReport'
import { colors } from '@/res'
import { type ChartState, PerformanceChart } from '@/screens/productReport/charts/PerformanceChart'
import { PerformanceChartHeadView } from '@/screens/productReport/charts/PerformanceChartHeadView'
import { PerformanceRankingView } from './PerformanceRankingView'
import { ReportCard, ReportPage, type ReportPageProps } from './ReportPage'

const PERIODS = ['周', '月', '年']
const STALE_TIME = 500 * 60_000

type RerformancePageProps = ReportPageProps & { userId: string; weekTradeData?: WeekTrade }

/** Sales by week, month or year, the advisor's place by them, and what the week consisted of. */
export function RerformancePage({ userId, weekTradeData, ...page }: RerformancePageProps) {
  const [index, setIndex] = useState(0)
  const { data, isError, refetch } = useQueryPerformanceList({
    staleTime: STALE_TIME,
    dataDimension: String(index + 1),
    userId,
  })
  const items = data?.yeJiList ?? []
  const unloaded: ChartState = isError ? 'error' : 'loading'
  const loaded: ChartState = items.length ? 'content' : 'empty'
  return (
    <ReportPage {...page} tipStr="上滑查看管理规模">
      <ReportCard style={styles.card}>
        <View>
          <PerformanceChartHeadView tabs={PERIODS} onTabChange={setIndex} />
          <Text style={styles.unit}>单位：万</Text>
          <PerformanceChart
            style={styles.chart}
            chartData={items}
            chartState={data ? loaded : unloaded}
            onErrorPress={refetch}
          />
        </View>
        <PerformanceRankingView rankData={data?.rankMap} weekTradeData={weekTradeData} period={PERIODS[index]!} />
      </ReportCard>
    </ReportPage>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: 20, paddingBottom: 28 },
  unit: { marginTop: 8, marginBottom: 4, fontSize: 12, color: colors.subtitle },
  chart: { marginLeft: -10 },
})
