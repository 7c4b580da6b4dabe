import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { InvestAmountRow } from '@/core/requests/performance'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { monthName } from '../figures'
import type { PortfolioSeries } from './portfolioSeries'

type InvestAmountViewProps = { series: PortfolioSeries; item: InvestAmountRow }

/** A month of a series, with the amount for each portfolio. */
export function InvestAmountView({ series, item }: InvestAmountViewProps) {
  const total = item[series.total]
  const bought = series.products.filter(([, field]) => item[field] > 0)
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>
          {monthName(item.date)}
          {series.word}投资额
        </Text>
        <Text style={styles.total}>{formatMoney(total)}</Text>
      </View>
      <Divider wingHorizontal={20} />
      {total > 0 ? (
        <View style={styles.rows}>
          {bought.map(([title, field]) => (
            <View key={field} style={styles.row}>
              <Text numberOfLines={1} style={styles.name}>
                {title}
              </Text>
              <Text style={styles.amount}>{formatMoney(item[field])}</Text>
            </View>
          ))}
        </View>
      ) : (
        <Text style={styles.empty}>暂无数据</Text>
      )}
      <Divider size="small" />
    </>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: dimensions.h },
  title: { fontSize: 14, color: colors.content },
  total: { fontSize: 24, fontWeight: fontWeights.Bold, color: colors.title, fontVariant: ['tabular-nums'] },
  rows: { gap: 14, paddingVertical: 18, paddingHorizontal: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 16, color: colors.content },
  amount: { fontSize: 16, color: colors.title, fontVariant: ['tabular-nums'] },
  empty: { paddingVertical: 24, fontSize: 16, color: colors.empty, textAlign: 'center' },
})
