import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { useRootSelector } from '@/core/store/hooks'
import { exitApp } from '@/platform/backKey'
import { colors, dimensions, hairs, images } from '@/res'

/** Covers every screen during maintenance, until a later check says that it is over. The button leaves the app. */
export function ServerMaintainingModal() {
  const message = useRootSelector((state) => state.serverMaintainingMessages?.blockMessage) || ''
  return (
    <Layer isShown={message !== ''} level="notice">
      <View style={styles.notice}>
        <Image source={images.icServerDown} resizeMode="cover" style={styles.picture} />
        <View style={styles.messageBox}>
          <Text style={styles.message}>{message}</Text>
        </View>
        <KQTouchableOpacity style={styles.button} hitSlop={32} onPress={exitApp} accessibilityRole="button">
          <Text style={styles.buttonText}>暂时离开</Text>
        </KQTouchableOpacity>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  // The picture begins 12 before the box, which stands in the middle of the screen.
  notice: { width: 280, marginRight: 12, alignItems: 'flex-end' },
  picture: { width: 280, height: (280 * 295) / 613 },
  messageBox: {
    width: 268,
    paddingHorizontal: dimensions.h,
    paddingVertical: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  message: { color: colors.title, fontSize: 14, lineHeight: 20, textAlign: 'justify' },
  button: {
    width: 268,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    borderTopWidth: hairs(2),
    borderTopColor: colors.background,
  },
  buttonText: { color: colors.primary, fontSize: 15, lineHeight: 21 },
})
