import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { KQCard } from '@/components/KQCard'
import type { RateResult } from '@/core/requests/planRecords'
import { formatShare } from '@/platform/formatters'
import { VQProgressProfit } from '@/screens/planning/widgets/VQProgressProfit'

type RateCardProps = {
  /** The return that the goal needs; null while it is unknown. */
  rate: RateResult | null
  isLoading?: boolean
  /** True on the result of a plan, false among its questions. */
  isResult?: boolean
  isGapHidden?: boolean
  style?: StyleProp<ViewStyle>
}

export function RateCard({ rate, isLoading, isResult, isGapHidden, style }: RateCardProps) {
  const needed = rate?.outIncomeRate ?? null
  return (
    <KQCard style={[styles.card, style]}>
      <VQProgressProfit
        result={isResult}
        isLoading={isLoading}
        progress={rate?.degreeOfCompletion ?? 0}
        total={rate?.investmentIncome ?? 0}
        rateFlag={rate?.rateFlag ?? ''}
        incomeRate={needed === null ? '- -%' : formatShare(needed)}
        outIncomeRate={needed ?? 0}
        gapAmount={rate?.gapAmount ?? 0}
        ishideDesc={isGapHidden}
      />
    </KQCard>
  )
}

const styles = StyleSheet.create({ card: { marginTop: 20, paddingVertical: 20 } })
