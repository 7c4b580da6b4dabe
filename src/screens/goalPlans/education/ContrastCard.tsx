import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import type { EducationPlanDetail } from '@/core/requests/educationPlans'
import { formatMoney, formatWan } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { BASE_HEIGHT, growthHeights } from './growthBars'

/** Compares the plan's earnings with those at a bank. */
export function ContrastCard({ planContrastData, educationFundReserve }: EducationPlanDetail) {
  const heights = growthHeights(planContrastData)
  return (
    <KQCard style={styles.card}>
      <Text style={styles.title}>
        {'投资为教育金储备增加\n'}
        <Text style={styles.gain}>{formatMoney(educationFundReserve)}</Text>元
      </Text>
      <View style={styles.row}>
        {planContrastData.map(({ investMoney }, place) => (
          <View key={place} style={styles.column}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>{`${formatWan(investMoney)}万元`}</Text>
            <View style={styles.bar}>
              <View style={[styles.growth, { height: heights[place] }]} />
              <LinearGradient colors={ORANGE} style={styles.base} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        {LABELS.map((label) => (
          <Text key={label} style={[styles.column, styles.label]}>
            {label}
          </Text>
        ))}
      </View>
    </KQCard>
  )
}

const LABELS = ['投资本金', '仅银行存款可积累的教育金', '本投资计划可积累的教育金']
const ORANGE = ['#FFB36B', '#F08A3C'] as const

const styles = StyleSheet.create({
  card: { marginTop: 20, paddingVertical: 20, paddingHorizontal: 8 },
  title: { fontSize: 15, lineHeight: 30, textAlign: 'center', color: colors.gold },
  gain: { fontSize: 24, fontWeight: fontWeights.Bold, fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 12 },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 6 },
  amount: {
    alignSelf: 'stretch',
    marginBottom: 8,
    textAlign: 'center',
    fontSize: 13,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  bar: { width: 55, borderRadius: 5, overflow: 'hidden' },
  growth: { backgroundColor: '#FFE0BF' },
  base: { height: BASE_HEIGHT },
  label: { alignSelf: 'flex-start', fontSize: 12, lineHeight: 17, textAlign: 'center', color: colors.content },
})
