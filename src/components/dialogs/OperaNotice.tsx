import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { MarqueeHorizontal } from '@/components/MarqueeHorizontal'
import { colors, dimensions, images, stylez } from '@/res'

type OperaNoticeProps = {
  text: string
  textSize?: number
  textColor?: string
  /** The width of the text. */
  marqueeWidth?: number
  onContentPress?: () => void
  onClosePress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A line with the latest notice, which can be opened or closed. */
export function OperaNotice({
  text,
  textSize = 14,
  textColor = '#666666',
  marqueeWidth = dimensions.sw - 24 - 44,
  onContentPress,
  onClosePress,
  style,
}: OperaNoticeProps) {
  return (
    <KQTouchableOpacity style={[styles.bar, style]} onPress={onContentPress}>
      <Image source={images.icHomeNotice} style={styles.icon} />
      <MarqueeHorizontal
        textList={[{ label: '', value: text }]}
        speed={60}
        width={marqueeWidth}
        height={32}
        separator={10}
        bgContainerStyle={stylez.bgTransparent}
        textStyle={{ fontSize: textSize, color: textColor }}
        onTextClick={onContentPress}
      />
      <KQTouchableOpacity aria-label="关闭" hitSlop={20} style={styles.close} onPress={onClosePress}>
        <Image source={images.icClose} resizeMode="contain" tintColor={colors.contentLight} style={styles.closeIcon} />
      </KQTouchableOpacity>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  icon: { width: 16, height: 16, marginRight: 8 },
  close: { width: 20, height: 20, justifyContent: 'center', alignItems: 'flex-end' },
  closeIcon: { width: 12, height: 12 },
})
