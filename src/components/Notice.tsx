/*
 * Draws a one-line announcement as wide as the screen, with three separate touch areas: the icon,
 * the text and the "更多" link. It keeps no state, and each press goes straight to its own callback.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, images, stylez } from '@/res'
import { Image, Text } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

type NoticeProps = {
  text: string
  style?: StyleProp<ViewStyle>
  onIconPress?: () => void
  onContentPress?: () => void
  onMorePress?: () => void
}

/**
 * The caller's style comes after the row's own, so it can replace the screen width.
 */
export function Notice({ text, style, onIconPress, onContentPress, onMorePress }: NoticeProps) {
  return (
    <View style={[styles.row, style]}>
      <KQTouchableOpacity accessibilityLabel="公告" style={styles.icon} onPress={onIconPress}>
        <Image source={images.icNotice} style={stylez.wh16} />
      </KQTouchableOpacity>
      <KQTouchableOpacity style={styles.content} onPress={onContentPress}>
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </KQTouchableOpacity>
      <KQTouchableOpacity style={styles.more} onPress={onMorePress}>
        <Text style={[styles.text, stylez.colorContent]}>更多</Text>
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * Only content has flex, so the text gets the width that the icon and the link leave, and a longer
 * text is cut off there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: dimensions.sw },
  icon: { marginTop: 2, paddingLeft: dimensions.h, paddingRight: 10, paddingVertical: 8 },
  content: { flex: 1, paddingVertical: 8 },
  text: { fontSize: 14, color: colors.title },
  more: { paddingLeft: 8, paddingRight: dimensions.h, paddingVertical: 10 },
})
