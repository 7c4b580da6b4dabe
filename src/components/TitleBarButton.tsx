import type { ReactElement } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { Image, Text } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

export const TITLE_BAR_BUTTON_SIZE = dimensions.titleBarHeight

export type TitleBarButtonProps = {
  icon?: ImageSourcePropType | null
  iconSize?: number
  iconColor?: string
  text?: string
  /** A text that takes the room of two buttons. */
  longText?: string
  textSize?: number
  textColor?: string
  textStyle?: StyleProp<TextStyle>
  customElement?: ReactElement
  /** The name for screen readers if there is no text. */
  accessibilityLabel?: string
  onPress?: () => void
}

export function TitleBarButton({
  icon,
  iconSize = 20,
  iconColor = colors.title,
  text,
  longText,
  textSize = 13,
  textColor = colors.title,
  textStyle,
  customElement,
  accessibilityLabel,
  onPress,
}: TitleBarButtonProps) {
  return (
    <KQTouchableOpacity
      activeOpacity={0.6}
      accessibilityLabel={accessibilityLabel}
      style={[styles.button, longText ? styles.long : undefined]}
      onPress={onPress}
    >
      {customElement}
      {icon && (
        <Image source={icon} tintColor={iconColor} style={{ width: iconSize, height: iconSize }} resizeMode="contain" />
      )}
      {(text || longText) && (
        <Text
          numberOfLines={1}
          style={[{ fontSize: textSize, color: textColor, textAlign: longText ? 'right' : 'center' }, textStyle]}
        >
          {text || longText}
        </Text>
      )}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    width: TITLE_BAR_BUTTON_SIZE,
    height: TITLE_BAR_BUTTON_SIZE,
    justifyContent: 'center',
    alignItems: 'center',
  },
  long: { width: 2 * TITLE_BAR_BUTTON_SIZE, paddingRight: 10, alignItems: 'flex-end' },
})
