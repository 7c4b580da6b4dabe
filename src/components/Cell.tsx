/*
 * Draws a row with a title, an optional subtitle and icon on the left, and a value, an extra
 * element, a switch and an arrow pushed to the right. The whole row is one touchable; the icon and
 * the cover over a locked switch are touchables of their own inside it. A change of the switch
 * goes through a throttle to the owner, who answers with a new switchValue. The only state kept
 * here is a count of dropped changes.
 */
import { type ReactElement, type Ref, useState } from 'react'
import {
  type ColorValue,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { hapticSoft } from '@/platform/haptics'
import { colors, dimensions, images } from '@/res'
import { Image, Text } from './basics'
import { KQSwitch } from './KQSwitch'
import { KQTouchableOpacity } from './KQTouchableOpacity'
import { useThrottled } from './useThrottled'

export type CellProps = {
  title: string
  subTitle?: string
  titleIcon?: ImageSourcePropType
  onTitleIconPress?: () => void
  refText?: Ref<Text>
  /**
   * An empty string counts as no value and draws nothing, while '0' is drawn.
   */
  valueText?: string
  /** Shown right after the value, such as a field or a tag. */
  valueElement?: ReactElement
  showSwitch?: boolean
  switchValue?: boolean
  onSwitchChange?: (value: boolean) => void
  activeColor?: ColorValue
  switchDisabled?: boolean
  /**
   * Takes presses on the switch while switchDisabled is set. With disabled alone no cover lies
   * over the switch, so this is not called.
   */
  onSwitchDisabledPress?: () => void
  showArrow?: boolean
  disabled?: boolean
  onPress?: () => void
  onDisablePress?: () => void
  /**
   * Given to the row's touchable and to the switch's throttle, but not to the icon or the cover.
   */
  wait?: number
  style?: StyleProp<ViewStyle>
  titleTextStyle?: StyleProp<TextStyle>
  valueTextStyle?: StyleProp<TextStyle>
}

const doNothing = () => {}

export function Cell({
  title,
  subTitle = '',
  titleIcon,
  onTitleIconPress,
  refText,
  valueText = '',
  valueElement,
  showSwitch = false,
  switchValue = false,
  onSwitchChange = doNothing,
  activeColor = colors.primary,
  switchDisabled = false,
  onSwitchDisabledPress,
  showArrow = false,
  disabled = false,
  onPress,
  onDisablePress,
  wait = 600,
  style,
  titleTextStyle,
  valueTextStyle,
}: CellProps) {
  const reportSwitch = useThrottled(onSwitchChange, wait)
  // Serves only as the key of the switch. One dropped change turns 0 into 1, so React discards the
  // switch with key 0 and mounts another.
  const [refusals, setRefusals] = useState(0)
  // A change that follows another too quickly is dropped. The key makes a new switch, which shows the owner's value
  // again.
  const changeSwitch = (value: boolean) => {
    if (!reportSwitch(value)) setRefusals(refusals + 1)
  }
  // Fades the title and the value only. It stands before the caller's text styles, so these can
  // set another opacity.
  const faded = disabled && styles.faded
  return (
    <KQTouchableOpacity
      activeOpacity={0.6}
      style={[styles.row, style]}
      wait={wait}
      onPress={disabled ? onDisablePress : onPress}
    >
      <Text ref={refText} numberOfLines={1} style={[styles.title, faded, titleTextStyle]}>
        {title}
        {subTitle !== '' && <Text style={styles.subTitle}>{subTitle}</Text>}
      </Text>
      {titleIcon !== undefined && (
        <KQTouchableOpacity accessibilityLabel={`${title}说明`} style={styles.iconArea} onPress={onTitleIconPress}>
          <Image source={titleIcon} style={styles.icon} resizeMode="contain" />
        </KQTouchableOpacity>
      )}
      <View style={styles.right}>
        {valueText !== '' && (
          <Text numberOfLines={1} style={[styles.value, faded, valueTextStyle]}>
            {valueText}
          </Text>
        )}
        {valueElement}
        {showSwitch && (
          <View style={styles.switch}>
            <KQSwitch
              key={refusals}
              label={title}
              value={switchValue}
              disabled={disabled || switchDisabled}
              activeColor={activeColor}
              onChangeValue={changeSwitch}
              onHapticTrigger={hapticSoft}
            />
            {switchDisabled && <KQTouchableOpacity style={styles.cover} onPress={onSwitchDisabledPress} />}
          </View>
        )}
        {showArrow && <Image source={images.icArrowRight} tintColor={colors.content} style={styles.arrow} />}
      </View>
    </KQTouchableOpacity>
  )
}

/**
 * The title does not shrink but ends at 75% of the width, while the value may shrink, so a long
 * value is cut first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: dimensions.h },
  title: { fontSize: 16, lineHeight: 22, color: colors.title, flexShrink: 0, maxWidth: '75%' },
  subTitle: { fontSize: 14, color: colors.content },
  faded: { opacity: 0.6 },
  iconArea: { height: 56, justifyContent: 'center', paddingLeft: 4, paddingRight: 16 },
  icon: { width: 16, height: 16 },
  right: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', marginLeft: 8 },
  value: { fontSize: 16, lineHeight: 22, color: colors.title, flexShrink: 1 },
  switch: { marginLeft: 8 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  arrow: { width: 20, height: 20 },
})
