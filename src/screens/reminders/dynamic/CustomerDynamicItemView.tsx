import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerDynamicItem } from '@/core/requests/dynamics'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, images } from '@/res'

type CustomerDynamicItemViewProps = {
  dynamic: CustomerDynamicItem
  onPress: (dynamic: CustomerDynamicItem) => void
  style?: StyleProp<ViewStyle>
}

export function CustomerDynamicItemView({ dynamic, onPress, style }: CustomerDynamicItemViewProps) {
  const { userName, amount, transTime, transTypeName, groupName, payStatus } = dynamic
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.row, style]} onPress={() => onPress(dynamic)}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {userName}
          </Text>
          <Text style={styles.amount}>{formatMoney(amount)}</Text>
        </View>
        <View style={[styles.line, styles.second]}>
          <Text style={styles.small}>{transTime}</Text>
          <Text numberOfLines={1} style={[styles.small, styles.trade]}>
            {`${transTypeName ?? ''}${groupName}`}
          </Text>
        </View>
        {payStatus === '0' && (
          <Text style={styles.pending}>注：该笔订单已提交，银行正在处理中，请稍后查看订单状态</Text>
        )}
      </View>
      <Image source={images.icArrowRight} tintColor={colors.placeholderGrey} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  second: { marginTop: 6 },
  name: { flex: 1, marginRight: 12, fontSize: 16, color: colors.title },
  amount: { fontSize: 16, fontVariant: ['tabular-nums'], color: colors.title },
  small: { fontSize: 13, color: colors.content },
  trade: { flex: 1, marginLeft: 12, textAlign: 'right' },
  pending: { marginTop: 8, fontSize: 12, lineHeight: 17, color: colors.primary },
  arrow: { width: 14, height: 14, marginLeft: 8 },
})
