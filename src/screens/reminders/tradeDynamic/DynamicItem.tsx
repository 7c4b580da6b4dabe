/*
 * Draws one trade as a pressable row with the friend, time, amount and content, plus a note while
 * the bank is still processing the order. The amount's label depends on isBooking, which looks at
 * the product and transaction codes together.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerDynamicItem } from '@/core/requests/dynamics'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'

type DynamicItemProps = { dynamic: CustomerDynamicItem; onItem: () => void }

export function DynamicItem({ dynamic, onItem }: DynamicItemProps) {
  const { userName, transTime, amount, transTypeName, groupName, payStatus } = dynamic
  // A missing transTypeName becomes an empty string, or the text would read "undefined". The note
  // needs payStatus to be the string '0'; a number would not match.
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onItem}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
        <Text style={styles.time}>{transTime}</Text>
      </View>
      <Text style={styles.text}>
        {isBooking(dynamic) ? '预约金额：' : '交易金额：'}
        <Text style={styles.amount}>{formatMoney(amount)}</Text>
      </Text>
      <Text style={styles.text}>{`交易内容：${transTypeName ?? ''}${groupName}`}</Text>
      {payStatus === '0' && <Text style={styles.text}>备注：该订单已提交，银行正在处理中，请稍后查看订单状态。</Text>}
    </KQTouchableOpacity>
  )
}

/** Private funds are booked before they are bought. */
function isBooking({ proTypeCode, transTypeCode }: CustomerDynamicItem) {
  // The parentheses matter, since && binds tighter than ||: without them '11' would match for any
  // product. Codes '4' and '10' give the booking label, while '4' and '12' give the trade label.
  return proTypeCode === '4' && (transTypeCode === '10' || transTypeCode === '11')
}

const styles = StyleSheet.create({
  row: { paddingVertical: 14, paddingHorizontal: dimensions.h, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginRight: 12, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  time: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
  text: { marginTop: 6, fontSize: 13, lineHeight: 20, color: colors.content },
  amount: { fontVariant: ['tabular-nums'], color: colors.title },
})
