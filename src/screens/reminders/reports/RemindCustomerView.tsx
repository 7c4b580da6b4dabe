/*
 * Draws one debit reminder as a row: friend and product on the first line, payment method and
 * amount on the second, with an arrow at the end. It holds no state and hands the whole reminder
 * back on a press, so the parent picks the id it needs, as RemindAssistantDetailScreen does with
 * USER_ID.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { DebitRemindFriend } from '@/core/requests/reminders'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, images } from '@/res'

type RemindCustomerViewProps = {
  remind: DebitRemindFriend
  onPress: (remind: DebitRemindFriend) => void
  /**
   * Applied after the row's own style, so it overrides the same properties there.
   */
  style?: StyleProp<ViewStyle>
}

export function RemindCustomerView({ remind, onPress, style }: RemindCustomerViewProps) {
  const { USER_CNAME, poName, payTypeInfo, tradeAmount } = remind
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.row, style]} onPress={() => onPress(remind)}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {USER_CNAME}
          </Text>
          <Text numberOfLines={1} style={styles.product}>
            {poName}
          </Text>
        </View>
        <View style={[styles.line, styles.second]}>
          <Text numberOfLines={1} style={[styles.small, styles.payment]}>
            {payTypeInfo}
          </Text>
          <Text style={styles.small}>{formatMoney(tradeAmount)}元</Text>
        </View>
      </View>
      <Image source={images.icArrowRight} tintColor={colors.placeholderGrey} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14, paddingHorizontal: dimensions.h },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  second: { marginTop: 6 },
  name: { flexShrink: 0, maxWidth: '60%', marginRight: 12, fontSize: 16, color: colors.title },
  product: { flex: 1, fontSize: 15, textAlign: 'right', color: colors.title },
  small: { fontSize: 13, fontVariant: ['tabular-nums'], color: colors.content },
  payment: { flex: 1, marginRight: 12 },
  arrow: { width: 14, height: 14, marginLeft: 8 },
})
