/*
 * Shows a month's total fee above a list of cards. The user's permissions are turned into two
 * flags, earlyGroups makes the groups from them and the detail, and IncomeDetailCardView draws
 * each group.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { useUserPermission } from '@/components/useUserPermission'
import type { CommissionDetail } from '@/core/requests/income'
import { PerCodes } from '@/core/session/permissions'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { monthName } from '../figures'
import { IncomeDetailCardView } from './IncomeDetailCardView'
import { earlyGroups } from './incomeSections'

type EarlyIncomeProps = { detail: CommissionDetail | null; date: string; income: number }

/** The fees of a month before August 2020, with a card for each kind of business. */
export function EarlyIncome({ detail, date, income }: EarlyIncomeProps) {
  // Both permissions are read before the early return because hooks must run in the same order at
  // every render, with or without a detail.
  const hasKqt = useUserPermission({ perCode: PerCodes.KQTFWFXQ }).visible
  const hasJjs = useUserPermission({ perCode: PerCodes.JJSFWFXQ }).visible
  // Without a detail the total is left out as well, even though `income` is passed separately.
  if (!detail) return <StatefulContainer type="empty" />
  // monthName turns "2020-07" into "2020年07月". The groups' titles are their keys, so two groups in
  // a month mustn't share one.
  return (
    <>
      <View style={styles.total}>
        <Text style={styles.month}>{monthName(date)}总服务费收入</Text>
        <Text style={styles.income}>{formatMoney(income)}</Text>
      </View>
      {earlyGroups(detail, { hasKqt, hasJjs }).map((group) => (
        <IncomeDetailCardView key={group.title} incomeCardModel={group} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 18,
    paddingHorizontal: dimensions.h,
  },
  month: { fontSize: 15, color: colors.primary },
  income: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
})
