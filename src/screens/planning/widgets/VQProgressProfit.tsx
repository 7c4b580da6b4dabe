import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { formatMoney, formatShare } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, fontWeights } from '@/res'
import { ArrowIndicator } from './ArrowIndicator'
import { type BarColors, GrowingBar } from './GrowingBar'
import { getWidth } from './planFigures'
import { VQProfitAnimatedView } from './VQProfitAnimatedView'

type VQProgressProfitProps = {
  /** The part of the goal that is reached, from 0 to 1. */
  progress?: number
  /** The whole of the bar, in percent. */
  maxPropress?: number
  /** The yearly income, as a fraction. */
  outIncomeRate?: number
  /** The same as text for the questions, "- -%" while it is unknown. */
  incomeRate?: string
  /** The earnings of the investment, in yuan. */
  total?: Figure
  /** "1" a fixed income reaches the goal, "3" it falls short by `gapAmount`; otherwise the goal needs this income. */
  rateFlag?: string
  gapAmount?: Figure
  isLoading?: boolean
  /** Shows the income as a result does. */
  result?: boolean
  /** Hides the line about the missing amount. */
  ishideDesc?: boolean
  gradientColors?: BarColors
  style?: StyleProp<ViewStyle>
}

/** The return that a goal needs, and how far the investment reaches. */
export function VQProgressProfit({
  progress = 0,
  maxPropress = 100,
  outIncomeRate = 0,
  incomeRate = '',
  total = 0,
  rateFlag = '2',
  gapAmount = 0,
  isLoading = false,
  result = false,
  ishideDesc = false,
  gradientColors = BRONZE,
  style,
}: VQProgressProfitProps) {
  const hint = hintOf(rateFlag, gapAmount, ishideDesc)
  return (
    <View style={style}>
      {rateFlag === '1' || rateFlag === '3' ? (
        <Text style={styles.lead}>
          {'根据您当前投资规划\n将按照'}
          <Text style={styles.fixedRate}>{formatShare(outIncomeRate)}</Text>
          的年化收益率进行测算
        </Text>
      ) : result ? (
        <VQProfitAnimatedView profit={outIncomeRate} />
      ) : (
        <>
          <Text style={styles.lead}>根据测算，实现目标所需的投资收益率为</Text>
          <View style={styles.rateRow}>
            {isLoading ? <KQIndicator /> : <Text style={styles.rate}>{incomeRate}</Text>}
          </View>
        </>
      )}
      <View style={styles.figures}>
        <View>
          <Text style={styles.label}>投资所得</Text>
          <Text style={styles.figure}>{formatMoney(total)}</Text>
        </View>
        <View style={styles.right}>
          <Text style={styles.label}>目标完成度</Text>
          <Text style={styles.figure}>{formatShare(progress)}</Text>
        </View>
      </View>
      <GrowingBar
        width={getWidth(progress * 100, maxPropress)}
        gradientColors={gradientColors}
        trigger={outIncomeRate}
        style={styles.inset}
      />
      {hint && (
        <ArrowIndicator percent={Number((progress * 100).toFixed(2))} text={hint} style={[styles.inset, styles.hint]} />
      )}
    </View>
  )
}

function hintOf(rateFlag: string, gapAmount: Figure, isGapHidden: boolean) {
  if (rateFlag === '1') return '根据当前投资计划，能较好完成目标所需，建议投资较为稳健的产品让财富稳健增长'
  if (rateFlag !== '3' || isGapHidden) return null
  return `根据当前投资计划，离完成目标所需还有${formatMoney(gapAmount)}元`
}

const BRONZE = ['#CDB78B', '#735935'] as const

const styles = StyleSheet.create({
  lead: { fontSize: 14, lineHeight: 24, textAlign: 'center', color: colors.content },
  fixedRate: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.gold },
  rateRow: { height: 44, justifyContent: 'center', alignItems: 'center' },
  rate: { fontSize: 28, fontWeight: fontWeights.Bold, color: colors.primary, fontVariant: ['tabular-nums'] },
  figures: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 12,
    marginBottom: 12,
    marginHorizontal: 20,
  },
  right: { alignItems: 'flex-end' },
  label: { fontSize: 13, color: colors.contentLight },
  figure: {
    marginTop: 4,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  inset: { marginHorizontal: 20 },
  hint: { marginTop: 8 },
})
