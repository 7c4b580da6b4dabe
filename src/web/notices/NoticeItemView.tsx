/*
 * Draws one row of the notice list, with the title cut to a single line and the date at the right
 * below it. It keeps no state and leaves the press to its caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { NoticeItem } from '@/core/requests/notices'
import { colors, dimensions } from '@/res'

type NoticeItemViewProps = { notice: NoticeItem; onPress: () => void; style?: StyleProp<ViewStyle> }

/**
 * The caller's `style` comes last in the array, so it overrides the row's own values.
 */
export function NoticeItemView({ notice, onPress, style }: NoticeItemViewProps) {
  return (
    <KQTouchableOpacity style={[styles.row, style]} onPress={onPress}>
      <Text numberOfLines={1} style={styles.title}>
        {notice.title}
      </Text>
      <Text style={styles.date}>{notice.publishDate}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { width: dimensions.sw, paddingHorizontal: dimensions.h, paddingVertical: 16 },
  title: { fontSize: 16, color: colors.title },
  date: { marginTop: 10, fontSize: 14, textAlign: 'right', color: colors.content },
})
