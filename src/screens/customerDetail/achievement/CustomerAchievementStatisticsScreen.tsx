import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { formatMoney } from '@/platform/formatters'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, fontWeights } from '@/res'
import { type StatisticsRow, statisticsOf, updateText } from './achievementRules'
import { type AchievementStatisticsParams, CUSTOMER_ACHIEVEMENT_STATISTICS } from './customerAchievementStatisticsRoute'

/** The friend's earnings, this month's trades and the holdings, by portfolio and kind of fund. */
function CustomerAchievementStatisticsScreen({ route }: ScreenProps<AchievementStatisticsParams>) {
  const { customerTransInfo } = route.params
  const { account, portfolio, fund } = statisticsOf(customerTransInfo)
  const updated = updateText(customerTransInfo.profitDate)
  return (
    <Scaffold
      titleBar={{ title: '业绩统计', bottomLine: true }}
      useScrollViewAsBody
      scrollView={{ contentContainerStyle: styles.content }}
    >
      <SectionHeader title="账户统计" updated={updated} />
      <Rows rows={account} />
      <SectionHeader title="存量统计" updated={updated} />
      <Rows title="组合存量" rows={portfolio} />
      <Rows title="单只基金存量" rows={fund} />
    </Scaffold>
  )
}

function SectionHeader({ title, updated }: { title: string; updated: string }) {
  return (
    <View style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.updated}>{updated}</Text>
    </View>
  )
}

function Rows({ title, rows }: { title?: string; rows: StatisticsRow[] }) {
  if (rows.length === 0) return null
  return (
    <>
      {title && <Text style={styles.group}>{title}</Text>}
      {rows.map((row) => (
        <View key={row.title}>
          <View style={styles.row}>
            <Text style={styles.name}>{row.title}</Text>
            <Text style={styles.value}>{formatMoney(row.value)}</Text>
          </View>
          <Divider wingHorizontal={dimensions.h} />
        </View>
      ))}
    </>
  )
}

export const STACK_CONFIG = { name: CUSTOMER_ACHIEVEMENT_STATISTICS, component: CustomerAchievementStatisticsScreen }

const styles = StyleSheet.create({
  content: { paddingBottom: 24 + DANGEROUS_AREA_HEIGHT },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    marginTop: 30,
    marginBottom: 8,
    marginHorizontal: dimensions.h,
  },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  updated: { marginLeft: 8, fontSize: 12, color: colors.content },
  group: {
    marginTop: 16,
    marginHorizontal: dimensions.h,
    fontSize: 16,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: dimensions.h },
  name: { fontSize: 15, color: colors.content },
  value: { flex: 1, fontSize: 15, fontVariant: ['tabular-nums'], color: colors.title, textAlign: 'right' },
})
