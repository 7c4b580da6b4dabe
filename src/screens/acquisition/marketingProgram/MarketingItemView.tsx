/*
 * Draws one marketing programme as a row, with its name on the left and its group and publishing
 * time on the right. The list and the detail screen share it: the list passes a press handler and
 * asks for dividers, while the detail screen passes the item alone.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { MarketingProgram } from '@/core/requests/marketingPrograms'
import { colors, dimensions } from '@/res'
import { groupName } from './programFilters'

type MarketingItemViewProps = { item: MarketingProgram; divider?: boolean; onPress?: () => void }

export const MarketingItemView = ({ item, divider = false, onPress }: MarketingItemViewProps) => (
  <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
    {divider && <View style={styles.line} />}
    <Text numberOfLines={2} style={styles.name}>
      {item.marketingProgramName}
    </Text>
    <View style={styles.end}>
      <Text style={styles.group}>{groupName(item.programState)}</Text>
      <Text style={styles.time}>发布时间：{item.publishTime}</Text>
    </View>
  </KQTouchableOpacity>
)

/**
 * The divider is positioned absolutely, so showing it doesn't change the row's height. Two name
 * lines of 23 and the padding of 24 make 70, the minimum height, so names of one or two lines give
 * rows alike in height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    paddingVertical: 12,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  line: {
    position: 'absolute',
    top: 0,
    right: dimensions.h,
    left: dimensions.h,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  name: { flex: 1, fontSize: 16, lineHeight: 23, color: colors.title },
  end: { alignItems: 'flex-end', gap: 6 },
  group: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    color: colors.primary,
    backgroundColor: '#F6ECD4',
  },
  time: { fontSize: 11, color: colors.subtitle },
})
