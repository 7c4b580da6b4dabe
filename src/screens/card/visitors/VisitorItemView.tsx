/*
 * Draws one visitor as a pressable row with picture, name, last visit and, on request, the number
 * of visits. The row doesn't navigate itself but reports the press through `onPress`, so each list
 * decides what happens. The separator for such lists is kept here as well, beside the row's
 * measurements.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { VisitorRecord } from '@/core/requests/visitors'
import { colors, dimensions, fontWeights, images } from '@/res'

type VisitorItemViewProps = {
  visitor: VisitorRecord
  /** Shows the number of visits as well. */
  hasTimes?: boolean
  /**
   * The caller binds the visitor into this callback, as it receives no arguments.
   */
  onPress: () => void
}

export function VisitorItemView({ visitor, hasTimes = false, onPress }: VisitorItemViewProps) {
  // The count is hidden when it is zero or empty, even with `hasTimes`. Boolean() matters there: a
  // bare 0 or '' would itself be rendered inside a View, where React Native doesn't allow text.
  const { HEAD_PIC_URL, NICK_NAME, VIEW_TIME, visitorTime } = visitor
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <KQImage path={HEAD_PIC_URL} style={styles.avatar} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {NICK_NAME}
        </Text>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.text, styles.time]}>
            最近访问：{VIEW_TIME}
          </Text>
          {hasTimes && Boolean(visitorTime) && <Text style={[styles.text, styles.times]}>访问次数：{visitorTime}</Text>}
        </View>
      </View>
      <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

export const VisitorLine = () => <View style={styles.separator} />

const AVATAR = 40

/**
 * When the line is too narrow, `time` shrinks and is cut off while `times` keeps its full width.
 * The separator starts at the row's left padding and runs to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14, paddingHorizontal: dimensions.h },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  texts: { flex: 1, marginHorizontal: 12, gap: 5 },
  name: { fontSize: 16, fontWeight: fontWeights.Medium, color: colors.title },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  text: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.contentLight },
  time: { flexShrink: 1 },
  times: { flexShrink: 0 },
  arrow: { width: 18, height: 18 },
  separator: { marginLeft: dimensions.h, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
