/*
 * Lays out an index as name and level on the left, change and ratio on the right, in the home
 * tab's own trend colours. It keeps no state; the caller sets the height, which in the ticker has
 * to match the distance of one roll.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { NumberText } from '@/components/NumberText'
import type { IndexQuote } from '@/core/requests/marketQuotes'
import { colors, fontWeights } from '@/res'
import { getColorByCurPrice } from './priceTrend'

/** An index in one line. */
export function StockItemView({ contentHeight, item }: { contentHeight: number; item: IndexQuote | undefined }) {
  // The colour follows price, the change, and applies to the level and the ratio too. A missing
  // item counts as "still".
  const figure = { toFixed: 2, forceTextColor: getColorByCurPrice(item?.price), customStyle: styles.figure }
  return (
    <View style={[styles.row, { height: contentHeight }]}>
      <Text numberOfLines={1} style={styles.name}>
        {item?.name || '--'}
      </Text>
      <NumberText text={item?.point} {...figure} />
      <View style={styles.gap} />
      <NumberText text={item?.price} {...figure} />
      <NumberText text={item?.ratio} showPercentSymbol {...figure} />
    </View>
  )
}

/**
 * The flexible gap takes up the free width and so pushes the two changes to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { fontSize: 13, lineHeight: 18, color: colors.title },
  gap: { flex: 1 },
  figure: { fontSize: 15, lineHeight: 18, fontWeight: fontWeights.Semibold },
})
