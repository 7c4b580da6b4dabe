import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { useThrottled } from '@/components/useThrottled'
import type { KycCustomerRow } from '@/core/requests/expertOrders'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'

type CustomerItemViewProps = {
  customer: KycCustomerRow
  /** True while another screen shows the customer. */
  isOpen: boolean
  onSelectCustomer: (customer: KycCustomerRow) => void
}

export function CustomerItemView({ customer, isOpen, onSelectCustomer }: CustomerItemViewProps) {
  const { userName, phoneNum, settingTime, orderCount } = customer
  const white = isOpen && styles.white
  const select = useThrottled(onSelectCustomer, 600)
  return (
    <KQCard shadow style={styles.card} onPress={() => select(customer)}>
      <View style={styles.content}>
        {isOpen && <LinearGradient colors={OPEN} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />}
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.name, white]}>
            {userName || '- -'}
          </Text>
          <Text numberOfLines={1} style={[styles.phone, white]}>
            {formatMobilePhone(phoneNum) || '--'}
          </Text>
        </View>
        <View style={styles.line}>
          <Text numberOfLines={2} style={[styles.fact, styles.time, white]}>
            {`最近配置时间：${settingTime || '暂未配置'}`}
          </Text>
          <Text numberOfLines={2} style={[styles.fact, white]}>{`已配置方案：${orderCount ?? 0}份`}</Text>
        </View>
      </View>
    </KQCard>
  )
}

const OPEN = ['#4C8EFF', '#5C7FFF'] as const
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  card: { height: 90, marginVertical: 6 },
  content: { flex: 1, justifyContent: 'center', gap: 10, paddingHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  phone: { flexShrink: 0, marginLeft: 12, fontSize: 16, fontVariant: ['tabular-nums'], color: colors.content },
  fact: { fontSize: 13, color: colors.contentLight },
  time: { flex: 1, marginRight: 8 },
  white: { color: colors.white },
})
