/*
 * Shows this year's trading volume as a sum, the last months as a bar chart, and a link to the
 * monthly figures. The sum comes from the caller's fapAssessWarn, while the months are requested
 * here through useCardReply, so the two can arrive at different times.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { PlainText } from '@/components/PlainText'
import type { FapScoreMonth } from '@/core/requests/assessment'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { conversionUnit } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { requestTradingMonths } from '../myPaum/requestTradingMonths'
import { TradingChart } from './TradingChart'
import { tradingBars } from './tradingBars'
import { useCardReply } from './useCardReply'

type FapAchieveViewNewProps = {
  fapAssessWarn: FapAssessWarn | null
  refreshes: number
  /**
   * Receives the months already loaded for the chart, so the next screen can use them without
   * asking again.
   */
  onSeeMonthPerfomancePress: (months: FapScoreMonth[]) => void
}

/** The trading volume of the last months, for advisors who are paid by level. */
export function FapAchieveViewNew({ fapAssessWarn, refreshes, onSeeMonthPerfomancePress }: FapAchieveViewNewProps) {
  // The hook must stay above the early return, as React needs the same hooks on every render.
  const months = useCardReply(requestTradingMonths, refreshes)
  // Both sources are needed; an empty list of months hides the card just like a missing reply.
  if (!fapAssessWarn || !months?.length) return null
  // The heading counts the bars actually drawn, so it stays true when there are fewer months.
  const { bars, scale } = tradingBars(months)
  return (
    <>
      <Text style={styles.head}>本年交易规模：{conversionUnit(fapAssessWarn.STANDARD_AMOUNT_Y)}万</Text>
      <Divider wingLeft={dimensions.h} />
      <View style={styles.title}>
        <Text style={styles.titleText}>近{bars.length}月月度交易规模</Text>
        <Text style={styles.titleText}>单位：万</Text>
      </View>
      <TradingChart bars={bars} scale={scale} />
      <Divider />
      <PlainText text="查看每月交易规模" textStyle={styles.link} onPress={() => onSeeMonthPerfomancePress(months)} />
      <Divider size="small" />
    </>
  )
}

const styles = StyleSheet.create({
  head: { height: 52, paddingLeft: dimensions.h, fontSize: 16, lineHeight: 52, color: colors.title },
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: dimensions.cw,
    marginTop: 13,
    marginBottom: 22,
    marginHorizontal: dimensions.h,
  },
  titleText: { fontSize: 13, color: '#989899' },
  link: { color: colors.primary },
})
