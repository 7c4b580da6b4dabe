import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights } from '@/res'

type ClipboardPopupProps = {
  /** The copied link. */
  content: string
  onPressPreview: () => void
  onPressDismiss: () => void
  style?: StyleProp<ViewStyle>
}

export function ClipboardPopup({ content, onPressPreview, onPressDismiss, style }: ClipboardPopupProps) {
  return (
    <View style={[styles.card, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        检测到链接
      </Text>
      <View style={styles.field}>
        <Text numberOfLines={1} style={styles.link}>
          {content}
        </Text>
      </View>
      <KQButton size="none" text="立即预览" style={styles.button} onPress={onPressPreview} />
      <KQTouchableOpacity activeOpacity={0.6} style={styles.dismiss} onPress={onPressDismiss}>
        <Text style={styles.dismissText}>暂不分享</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: dimensions.sw - 70,
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 8,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  title: { fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title, textAlign: 'center' },
  field: {
    height: 40,
    justifyContent: 'center',
    marginVertical: 20,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.background,
  },
  link: { fontSize: 14, color: colors.contentLight },
  button: { width: '100%' },
  dismiss: { height: 48, justifyContent: 'center', alignItems: 'center' },
  dismissText: { fontSize: 15, color: colors.contentLight },
})
