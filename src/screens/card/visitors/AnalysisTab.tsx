/*
 * Lays out the statistics tab: the header handed in by the screen, the visits by kind of content,
 * and two bar charts for the chosen period. It holds no state of its own. The period and its
 * result come in through `trends`, and a choice in the segmented control goes back out through
 * `onDaysChange`, which leads to a new render with the matching result.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import type { TrendDays, VisitTypeCount } from '@/core/requests/visitors'
import { colors, dimensions, fontWeights } from '@/res'
import type { ShownTrends } from './useVisitTrends'
import { VisitOverview } from './VisitOverview'
import { VisitTrendsBarChart } from './VisitTrendsBarChart'

/**
 * The control works with positions while `trends` works with `days`, so this list translates
 * between them. For '30', findIndex gives 1 and the second segment is marked. A new TrendDays
 * value needs an entry here, or the index becomes -1.
 */
const periods: { label: string; days: TrendDays }[] = [
  { label: '近7日', days: '7' },
  { label: '近30日', days: '30' },
]

type AnalysisRouteProps = { header: ReactElement; visitInfoCount: VisitTypeCount[]; trends: ShownTrends }

/** The kinds of content that visitors opened, and the times of day. */
export function AnalysisRoute({ header, visitInfoCount, trends }: AnalysisRouteProps) {
  // `days` also serves the retry: pressing the error view calls onDaysChange with the period
  // already chosen, which keeps the selection and asks for the data again.
  const { days, result, onDaysChange } = trends
  return (
    <ScrollView>
      {header}
      <VisitOverview visitInfoCount={visitInfoCount} />
      <View style={styles.band} />
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          访问趋势
        </Text>
        <SegmentedControl
          values={periods}
          index={periods.findIndex((period) => period.days === days)}
          onValueChange={(period) => onDaysChange(period.days)}
          style={styles.periods}
        />
      </View>
      <View style={styles.charts}>
        {result.state === 'loading' && <KQIndicatorWrapper text="加载中.." />}
        {result.state === 'error' && <StatefulContainer type="error" onErrorPress={() => onDaysChange(days)} />}
        {result.data && (
          // The key makes the bars grow again for another period.
          <View key={days}>
            <VisitTrendsBarChart title="各时段累计访问次数" barColor="#FE947A" visitorChartList={result.data.visits} />
            <View style={styles.line} />
            <VisitTrendsBarChart title="各时段累计分享次数" barColor="#59BDFD" visitorChartList={result.data.shares} />
          </View>
        )}
      </View>
    </ScrollView>
  )
}

/**
 * Each chart's drawing is `dimensions.sw * 7 / 15` high, so two of them give the 14/15 in
 * `charts`. With a width of 375 that is 350, and 630 with the 280 added. A change to the chart's
 * height has to be repeated here.
 */
const styles = StyleSheet.create({
  band: { height: 8, backgroundColor: colors.background },
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: dimensions.h,
  },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  periods: { width: 130, height: 30 },
  // As high as both charts, so that the page doesn't move while they load.
  charts: { minHeight: (dimensions.sw * 14) / 15 + 280, paddingBottom: 60 },
  line: { marginTop: 30, marginHorizontal: dimensions.h, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
