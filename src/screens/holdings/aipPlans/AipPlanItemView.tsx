import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { AipPlanItem } from '@/core/requests/aipPlans'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { channelText, payDayText, planState } from './aipPlanRules'

type AipPlanItemViewProps = { plan: AipPlanItem; onPress: () => void }

export function AipPlanItemView({ plan, onPress }: AipPlanItemViewProps) {
  const state = planState(plan)
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <View style={styles.line}>
        <Text style={styles.name}>{plan.fundName}</Text>
        {plan.isSmart && <Text style={[styles.badge, styles.smart]}>智能定投</Text>}
        <View style={styles.space} />
        <Text style={[styles.badge, state === '正常' && styles.running]}>{state}</Text>
      </View>
      <Text style={styles.detail}>{channelText(plan)}</Text>
      <View style={[styles.line, styles.amountLine]}>
        <Text style={styles.payDay}>{payDayText(plan)}</Text>
        <Text style={styles.amount}>
          {formatMoney(plan.amount)}
          {plan.amount !== null && <Text style={styles.unit}>/期</Text>}
        </Text>
      </View>
      <Text style={styles.detail}>{`下一扣款日：${plan.nextPayDay || '--'}`}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  space: { flexGrow: 1, minWidth: 8 },
  badge: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: colors.grey,
  },
  smart: { marginLeft: 8, backgroundColor: '#D9652B' },
  running: { backgroundColor: colors.primary },
  detail: { marginTop: 6, fontSize: 12, lineHeight: 17, fontVariant: ['tabular-nums'], color: colors.content },
  amountLine: { justifyContent: 'space-between', marginTop: 10 },
  payDay: { fontSize: 14, color: colors.title },
  amount: { fontSize: 17, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
  unit: { fontSize: 12, fontWeight: fontWeights.Regular, color: colors.content },
})
