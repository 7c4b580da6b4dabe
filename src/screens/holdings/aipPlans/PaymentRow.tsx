import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { formatMoney, withUnit } from '@/platform/formatters'
import { colors, images } from '@/res'

type PaymentRowProps = { date: string; amount: number | null; state: string; onPress?: () => void }

export function PaymentRow({ date, amount, state, onPress }: PaymentRowProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text style={styles.cell}>{date}</Text>
      <Text style={[styles.cell, styles.amount]}>{withUnit(formatMoney(amount), '(元)')}</Text>
      <Text style={[styles.cell, styles.state]}>{state}</Text>
      {onPress && <Image source={images.icArrowRight} style={styles.arrow} />}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 16 },
  cell: { flex: 1, fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
  amount: { flex: 1.3, textAlign: 'center' },
  state: { textAlign: 'right' },
  arrow: { width: 14, height: 14, marginLeft: 4, tintColor: colors.subtitle },
})
