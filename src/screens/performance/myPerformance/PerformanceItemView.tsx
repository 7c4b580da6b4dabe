import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { MonthAchievementRow } from '@/core/requests/performance'
import { formatWan } from '@/platform/formatters'
import { colors } from '@/res'
import { MISSING } from '../figures'
import { MonthCard } from '../MonthCard'

/** A month's new investments by kind. */
export function PerformanceItemView({ item }: { item: MonthAchievementRow }) {
  const parts = [
    { name: '公募非货基投资额', amount: item.publicFhjInvestAmount },
    { name: '公募货基投资额', amount: item.publicHjInvestAmount },
    { name: '私募投资额', amount: item.privateInvestAmount },
  ]
  const total = item.sumMonthArchive
  const hasParts = total === null ? parts.some(({ amount }) => amount) : total > 0
  return (
    <MonthCard title={`${item.dataMonth.replace('-', '年') || MISSING}月新增投资额`} amount={handleNumber(total, true)}>
      {hasParts ? (
        <View style={styles.rows}>
          <View style={styles.row}>
            <Text style={styles.small}>类别</Text>
            <Text style={styles.small}>单位(万)</Text>
          </View>
          {parts.map(({ name, amount }) => (
            <View key={name} style={styles.row}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.amount}>{handleNumber(amount)}</Text>
            </View>
          ))}
        </View>
      ) : (
        <Text style={[styles.small, styles.empty]}>暂无数据</Text>
      )}
    </MonthCard>
  )
}

function handleNumber(yuan: number | null, hasUnit = false) {
  if (!yuan) return MISSING
  return formatWan(yuan) + (hasUnit ? '万' : '')
}

const styles = StyleSheet.create({
  rows: { gap: 12, paddingTop: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  small: { fontSize: 13, color: colors.contentLight },
  name: { fontSize: 16, color: colors.content },
  amount: { fontSize: 16, color: colors.title, fontVariant: ['tabular-nums'] },
  empty: { paddingTop: 16, textAlign: 'center' },
})
