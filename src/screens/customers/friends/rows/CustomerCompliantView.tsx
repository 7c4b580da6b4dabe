import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { nameConvert } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { TagType } from '../customerCategories'
import type { CustomerListItem } from './customerListItem'
import { FriendTags } from './FriendTags'

type CustomerCompliantViewProps = {
  memberItem: CustomerListItem
  /** The tag by which the list is filtered. */
  type: TagType
  onItemPress: () => void
  onEditMark: () => void
}

/** The row for advisors who may not see their friends' holdings. */
export function CustomerCompliantView({ memberItem, type, onItemPress, onEditMark }: CustomerCompliantViewProps) {
  return (
    <View style={styles.row}>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.friend} onPress={onItemPress}>
        {type === TagType.NotRealName ? <Newcomer friend={memberItem} /> : <Investor friend={memberItem} />}
      </KQTouchableOpacity>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.remarkArea} onPress={onEditMark}>
        <View style={styles.remarkBar}>
          <Text numberOfLines={1} style={styles.remark}>{`备注：${memberItem.remark || '暂无备注。'}`}</Text>
          <Text style={styles.edit}>编辑</Text>
        </View>
      </KQTouchableOpacity>
    </View>
  )
}

function Newcomer({ friend }: { friend: CustomerListItem }) {
  return (
    <>
      <View style={styles.nameLine}>
        <Text style={styles.name}>{friend.phoneNum}</Text>
        <View style={styles.space} />
        <Image source={images.icArrowRightGray} style={styles.arrow} />
      </View>
      <Text style={styles.detail}>{`注册时间：${friend.registerTime}`}</Text>
    </>
  )
}

function Investor({ friend }: { friend: CustomerListItem }) {
  const { canAdjust, idcardFlag, levelName, satisfactionType } = friend
  const trend = TRENDS[satisfactionType]
  return (
    <>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {nameConvert(friend.userName)}
        </Text>
        {levelName !== '' && <Text style={styles.level}>{levelName}</Text>}
        <View style={styles.space} />
        <FriendTags flags={{ canAdjust, idcardFlag }} />
        <Image source={images.icArrowRightGray} style={styles.arrow} />
      </View>
      <Text style={styles.detail}>{friend.phoneNum}</Text>
      <View style={styles.cells}>
        <Text style={[styles.detail, styles.cell]}>
          热力值：<Text style={styles.figure}>{friend.hotValue}</Text>
        </Text>
        <Text style={styles.detail}>
          满意度：<Text style={styles.figure}>{friend.satisfaction}</Text>
        </Text>
        {trend && <Image source={trend.icon} accessibilityLabel={trend.name} style={styles.trend} />}
      </View>
    </>
  )
}

const TRENDS: Partial<Record<string, { icon: number; name: string }>> = {
  '1': { icon: images.icTrendUp, name: '上升' },
  '-1': { icon: images.icTrendDown, name: '下降' },
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: dimensions.hair, borderBottomColor: colors.line, backgroundColor: colors.white },
  friend: { paddingHorizontal: dimensions.h, paddingTop: 14 },
  nameLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  level: {
    marginLeft: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 9,
    fontSize: 11,
    color: colors.title,
    backgroundColor: '#F0DFAF',
    overflow: 'hidden',
  },
  space: { flexGrow: 1 },
  arrow: { width: 5, height: 10, marginLeft: 10, marginRight: 5 },
  detail: { marginTop: 6, fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: colors.contentLight },
  cells: { flexDirection: 'row', alignItems: 'center' },
  cell: { width: '45%' },
  figure: { color: colors.title, fontWeight: fontWeights.Semibold },
  trend: { width: 14, height: 14, marginLeft: 4, marginTop: 6 },
  remarkArea: { paddingHorizontal: dimensions.h, paddingTop: 10, paddingBottom: 14 },
  remarkBar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 34,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.background,
  },
  remark: { flex: 1, fontSize: 12, color: colors.content },
  edit: { marginLeft: 12, fontSize: 13, color: colors.primary },
})
