import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { WeeklySummary } from '@/core/requests/weeklyReport'
import { formatWan } from '@/platform/formatters'
import { colors, fontWeights, images } from '@/res'
import { DealsChart } from '../charts/DealsChart'
import { REPORT_BROWN, REPORT_RED } from '../reportColors'
import { percent } from '../reportTexts'
import { ReportCard, ReportPage, type ReportPageProps } from './ReportPage'

/** The week's keyword and its sales. */
export function DealsPage({ data, ...page }: ReportPageProps & { data?: WeeklySummary }) {
  return (
    <ReportPage {...page} tipStr="上滑查看客户经营汇总">
      <ReportCard style={styles.keywordCard}>
        <Text style={styles.title}>本周关键词</Text>
        <View style={styles.laurels}>
          <Image source={images.icProductRexHeadL} style={styles.laurel} />
          <View style={styles.keywordArea}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.keyword}>
              {data?.tagWeek || '--'}
            </Text>
          </View>
          <Image source={images.icProductRexHeadR} style={styles.laurel} />
        </View>
        {data?.tagWeekDetail ? <Text style={styles.detail}>{data.tagWeekDetail}</Text> : null}
      </ReportCard>
      <ReportCard style={styles.dealsCard}>
        <Text style={styles.title}>本周新增投资规模</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {formatWan(data?.allAmountWeek)}
          <Text style={styles.unit}> 万</Text>
        </Text>
        {data?.allAmountWeekRankRate ? (
          <Text style={styles.rank}>
            领先<Text style={styles.rate}>{percent(data.allAmountWeekRankRate)}</Text>的理财师
          </Text>
        ) : null}
        <Text style={[styles.title, styles.chartTitle]}>本周投资规模走势图</Text>
        <DealsChart chartData={data?.yeJiList ?? []} />
      </ReportCard>
    </ReportPage>
  )
}

const styles = StyleSheet.create({
  keywordCard: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 20 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  laurels: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  laurel: { width: 36, height: 58 },
  keywordArea: { minWidth: 140, maxWidth: 220, paddingHorizontal: 12, alignItems: 'center' },
  keyword: { fontSize: 32, lineHeight: 44, fontWeight: fontWeights.Bold, color: REPORT_BROWN },
  detail: { marginTop: 12, fontSize: 13, lineHeight: 19, color: colors.contentLight, textAlign: 'center' },
  dealsCard: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 20 },
  amount: {
    marginTop: 8,
    fontSize: 32,
    lineHeight: 44,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  unit: { fontSize: 15, fontWeight: fontWeights.Regular },
  rank: { marginTop: 4, fontSize: 13, lineHeight: 19, color: colors.contentLight },
  rate: { color: REPORT_RED, fontWeight: fontWeights.Semibold },
  chartTitle: { alignSelf: 'flex-start', marginTop: 32, marginBottom: 8 },
})
