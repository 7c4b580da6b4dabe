/*
 * Draws one reminder as a card: a title with its time, the facts that are known, and a foot that
 * invites to the details. The facts are gathered first as pairs of caption and value, and those
 * without a value are dropped while rendering. The card knows nothing of navigation; a press goes
 * to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PrivateFundSubsistRow } from '@/core/requests/assistant'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'

/**
 * `style` is applied after the card's own style, so the caller's values win.
 */
type ItemViewProps = { item: PrivateFundSubsistRow; onPress: () => void; style?: StyleProp<ViewStyle> }

/**
 * The whole card reacts to a press. The foot with its arrow is only a hint and has no handler.
 */
export function ItemView({ item, onPress, style }: ItemViewProps) {
  const { title, pushTimeStr, clientName, productName, redemptionAmount, comment } = item
  // The order of the pairs is the order on the card, and the captions double as keys, so they must
  // differ. The amount is tested before it is formatted: an empty one stays falsy and its line
  // disappears, whereas formatting it at once would always give a text ending in 份.
  const facts = [
    ['您的客户：', clientName],
    ['持有产品：', productName],
    ['申请份额：', redemptionAmount && `${formatMoney(redemptionAmount)}份`],
    ['驳回原因：', comment],
  ]
  return (
    <KQTouchableOpacity activeOpacity={0.8} style={[styles.card, style]} onPress={onPress}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.time}>{pushTimeStr}</Text>
      </View>
      {facts.map(
        ([label, value]) =>
          Boolean(value) && (
            <Text key={label} style={styles.label}>
              {label}
              <Text style={styles.value}>{value}</Text>
            </Text>
          ),
      )}
      <View style={styles.foot}>
        <Text style={styles.more}>查看详情</Text>
        <Image source={images.icArrowRight} tintColor={colors.placeholderGrey} style={styles.arrow} />
      </View>
    </KQTouchableOpacity>
  )
}

/**
 * The title is held to 60% of the width so that a long one is cut short before it crowds out the
 * time. The card has no bottom padding because the foot, with its fixed height of 44, closes it.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: dimensions.h,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 4 },
  title: { maxWidth: '60%', fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  time: { fontSize: 11, fontVariant: ['tabular-nums'], color: colors.subtitle },
  label: { marginTop: 8, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  value: { color: colors.title },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: 16,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  more: { fontSize: 14, color: colors.primary },
  arrow: { width: 14, height: 14 },
})
