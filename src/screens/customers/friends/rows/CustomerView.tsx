import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { TagType } from '../customerCategories'
import type { CustomerListItem } from './customerListItem'
import { type CustomerValue, customerValueLines, longestLabel } from './customerValueLines'
import { FriendTags } from './FriendTags'

type CustomerViewProps = {
  item: CustomerListItem
  /** The tag by which the list is filtered; it decides which figures count. */
  type: TagType
  isSelectPrivateGroup: boolean
  onPress: () => void
}

export function CustomerView({ item, type, isSelectPrivateGroup, onPress }: CustomerViewProps) {
  const lines = customerValueLines(item, type, isSelectPrivateGroup)
  const leftLabels = longestLabel(lines.map(([left]) => left))
  const rightLabels = longestLabel(lines.map(([, right]) => right))
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {type === TagType.NotRealName ? formatMobilePhone(item.phoneNum) : item.userName}
        </Text>
        <View style={styles.tags}>
          <FriendTags flags={item} />
        </View>
        <Image source={images.icArrowRightGray} style={styles.arrow} />
      </View>
      {lines.map(([left, right]) => (
        <View key={left.label} style={styles.valueLine}>
          <ValuePair {...left} labelWidth={leftLabels} style={isSelectPrivateGroup ? styles.wideLeft : styles.left} />
          {right?.value ? (
            <ValuePair {...right} labelWidth={rightLabels} style={isSelectPrivateGroup ? styles.end : styles.right} />
          ) : null}
        </View>
      ))}
      {item.remark !== '' && <Text style={styles.remark}>{`备注：${item.remark}`}</Text>}
    </KQTouchableOpacity>
  )
}

type ValuePairProps = CustomerValue & { labelWidth: number; style: StyleProp<ViewStyle> }

function ValuePair({ label, value, color = colors.title, labelWidth, style }: ValuePairProps) {
  return (
    <View style={[styles.pair, style]}>
      <Text style={[styles.label, { minWidth: labelWidth * LABEL_SIZE }]}>{label}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
        {value}
      </Text>
    </View>
  )
}

const LABEL_SIZE = 12

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: dimensions.h,
    paddingVertical: 14,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  name: { maxWidth: '60%', fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  arrow: { width: 5, height: 10, marginHorizontal: 5 },
  valueLine: { flexDirection: 'row', marginTop: 6 },
  left: { width: '49%', paddingRight: 6 },
  right: { width: '51%' },
  wideLeft: { width: '60%', paddingRight: 6 },
  end: { width: '40%', justifyContent: 'flex-end' },
  pair: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: LABEL_SIZE, lineHeight: 18, color: colors.contentLight },
  value: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'] },
  remark: {
    marginTop: 10,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 17,
    color: colors.content,
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
})
