/*
 * Shows one month's trading volume on a card, once as the amount in the card's heading and once in
 * the row below it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { FapScoreMonth } from '@/core/requests/assessment'
import { conversionUnit } from '@/platform/formatters'
import { colors } from '@/res'
import { monthName } from '../figures'
import { MonthCard } from '../MonthCard'

/** The trading volume of a month. */
export function FapItemView({ fapItem: { DATA_DATE, STANDARD_AMOUNT } }: { fapItem: FapScoreMonth }) {
  // Formatted once for both places, so they can't differ. The unit 万 is appended here and is not
  // part of what conversionUnit is given.
  const amount = `${conversionUnit(STANDARD_AMOUNT)}万`
  return (
    <MonthCard title={monthName(DATA_DATE)} titleSize={14} amount={amount}>
      <View style={styles.row}>
        <Text style={styles.text}>本月交易规模</Text>
        <Text style={[styles.text, styles.amount]}>{amount}</Text>
      </View>
    </MonthCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 14 },
  text: { fontSize: 14, color: colors.content },
  amount: { color: colors.title, fontVariant: ['tabular-nums'] },
})
