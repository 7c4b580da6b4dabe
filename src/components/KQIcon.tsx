/*
 * Draws one of a fixed set of pictures, chosen by name, inside a touchable.
 */
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { images } from '@/res'
import { Image } from './basics'
import { KQTouchableOpacity, type KQTouchableOpacityProps } from './KQTouchableOpacity'

/**
 * The keys are the names that callers write, so renaming one, even 'checkd', breaks its users.
 * With satisfies the exact keys survive for the type of the prop, while each value is still
 * checked.
 */
const PICTURES = {
  none: undefined,
  alarm: images.icAipPlan,
  'full-arrow-up': images.icArrowDatePickerUp,
  'full-arrow-down': images.icArrowDatePicker,
  'arrow-down': images.icArrowDown,
  'arrow-left': images.icArrowLeft,
  'arrow-right': images.icArrowRight,
  'arrow-up': images.icArrowUp,
  checkd: images.icChecked,
  selected: images.icSelect,
  clear: images.icClear,
  close: images.icClose,
  link: images.icCopyLink,
  error: images.icError,
  info: images.icSign,
} satisfies Record<string, ImageSourcePropType | undefined>

type KQIconProps = Pick<KQTouchableOpacityProps, 'wait'> & {
  type: keyof typeof PICTURES
  /**
   * Sets the sides of the picture only; a larger area for touches has to come from style.
   */
  size: number
  accessibilityLabel?: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

/**
 * Unlike DefaultIcon, 'none' does not end early: the touchable is still drawn and takes presses.
 */
export function KQIcon({ type, size, accessibilityLabel, wait, onPress, style, iconStyle }: KQIconProps) {
  return (
    <KQTouchableOpacity
      accessibilityLabel={accessibilityLabel}
      wait={wait}
      onPress={onPress}
      style={[styles.touch, style]}
    >
      <Image source={PICTURES[type]} resizeMode="contain" style={[{ width: size, height: size }, iconStyle]} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({ touch: { justifyContent: 'center', alignItems: 'center' } })
