/*
 * Draws a friend's name and the amounts that belong to the chosen filter. The filter table ties a
 * tab name to rows, and a row to a label and the customer field it reads, so a new amount is added
 * in the table and not in the markup.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { StarCustomerDetail } from '@/core/requests/starRating'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'

/**
 * The const assertion keeps the field name as a literal type, which lets customer[amount] be
 * checked by the compiler.
 */
const PUBLIC = ['非货公募存量规模', 'fhjStockAmount'] as const
const PRIVATE = ['证券类私募存续投资规模', 'simuStockAmount'] as const
const TOTAL = ['合计', 'fhjSimuStockAmount'] as const

/**
 * The position in this list is also the type sent with the friends query, so reordering it changes
 * what is requested.
 */
export const friendFilters = [
  { name: '合计', rows: [PUBLIC, PRIVATE, TOTAL] },
  { name: '公募', rows: [PUBLIC] },
  { name: '私募', rows: [PRIVATE] },
]

/** A friend's holdings, limited to the kinds of the chosen filter. */
export const FriendDetailItem = ({ index, customer }: { index: number; customer: StarCustomerDetail }) => (
  <View style={styles.item}>
    <Text numberOfLines={1} style={styles.name}>
      {customer.userName}
    </Text>
    {friendFilters[index]?.rows.map(([label, amount]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.amount}>{formatMoney(customer[amount])}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  item: { gap: 10, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  name: { marginBottom: -2, fontSize: 14, fontWeight: fontWeights.Medium, color: colors.title },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { fontSize: 14, color: colors.contentLight },
  amount: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
})
