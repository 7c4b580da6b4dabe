/*
 * Draws a group of fees as a card with a shadow: title, total, a line and then the rows.
 * EarlyIncome makes one for each group. Amounts are formatted here, and FeeRows gets finished
 * texts.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { ShadowView } from '@/components/ShadowView'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { FeeRows } from '../FeeRows'
import type { IncomeFeeGroup } from './incomeSections'

/** The fees of one kind of business. */
export function IncomeDetailCardView({ incomeCardModel }: { incomeCardModel: IncomeFeeGroup }) {
  // The total comes with the group and isn't added up from the rows, so whoever builds the group
  // has to keep the two in agreement.
  const { title, total, rows } = incomeCardModel
  // A long total shrinks to stay on its single line.
  return (
    <ShadowView style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
        {formatMoney(total)}
      </Text>
      <View style={styles.line} />
      <FeeRows rows={rows.map(({ label, amount }) => ({ label, value: formatMoney(amount) }))} />
    </ShadowView>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 16, marginHorizontal: dimensions.h, padding: 16, borderRadius: 12 },
  title: { fontSize: 15, color: colors.content, textAlign: 'center' },
  total: {
    marginTop: 6,
    fontSize: 24,
    fontWeight: fontWeights.Bold,
    color: colors.title,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  line: { height: 1, marginVertical: 14, backgroundColor: '#EDEDED' },
})
