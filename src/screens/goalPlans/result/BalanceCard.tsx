/*
 * Frames a chart supplied by the caller and adds a button that opens the cash flow table. The
 * chart comes in as `children`, while the table's headings and rows come in separately and are
 * passed on untouched, so the caller has to keep the two in agreement.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { RateResult } from '@/core/requests/planRecords'
import { colors, dimensions } from '@/res'
import { type CashFlowsParams, pushToVQCashFlowsScreen } from '@/screens/planning/cashFlows/cashFlowsRoute'

type BalanceCardProps = {
  navigation: Navigation
  plan: RateResult & { investTotal: number | null }
  /** In years. */
  term: number | null
  titleList: string[]
  /**
   * The route allows this to be absent, but a card has to supply it.
   */
  dataList: NonNullable<CashFlowsParams['dataList']>
  /** The chart of the account. */
  children: ReactNode
}

/** A chart of the plan's account over the years, with a button to the table of its figures. */
export function BalanceCard({ navigation, plan, term, titleList, dataList, children }: BalanceCardProps) {
  // The cash flow screen takes the plan's `outIncomeRate` under the name `profit`.
  const { outIncomeRate: profit, rateFlag, investTotal } = plan
  const open = () =>
    pushToVQCashFlowsScreen(navigation, {
      data: { profit, rateFlag, investTotal, aipYears: term, titleList, dataList },
    })
  return (
    <KQCard style={styles.card}>
      {children}
      <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={open}>
        <Text style={styles.text}>查看现金流明细表</Text>
      </KQTouchableOpacity>
    </KQCard>
  )
}

/**
 * The card centres its content, so the button stretches itself to give the line above it and the
 * touch area the full width.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: 20 },
  button: {
    alignSelf: 'stretch',
    height: 48,
    marginTop: 8,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  text: { fontSize: 15, color: colors.primaryBlue },
})
