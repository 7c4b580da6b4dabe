import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { RemindItem } from '@/core/requests/reminders'
import { colors, dimensions, fontWeights } from '@/res'

type RemindAssistantItemViewProps = {
  assistant: RemindItem
  onPress: (assistant: RemindItem) => void
  style?: StyleProp<ViewStyle>
}

export function RemindAssistantItemView({ assistant, onPress, style }: RemindAssistantItemViewProps) {
  const { title, content, pushTime, isRead } = assistant
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.row, style]} onPress={() => onPress(assistant)}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.title, !isRead && styles.unread]}>
          {title}
        </Text>
        <Text style={styles.time}>{pushTime}</Text>
      </View>
      <Text numberOfLines={1} style={styles.content}>
        {content}
      </Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: 14, paddingHorizontal: dimensions.h, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 12, fontSize: 16, color: colors.title },
  unread: { fontWeight: fontWeights.Bold },
  time: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
  content: { marginTop: 6, fontSize: 13, color: colors.content },
})
