/*
 * Draws a rounded button that is filled, outlined or golden. The disable flag decides both the
 * colour and which of the two callbacks a press reaches, each through a throttle. The caller's
 * style comes last and can replace the shape, the size and the fill.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { Text } from './basics'
import { useThrottled } from './useThrottled'

export type KQButtonProps = {
  text?: string
  /** Drawn instead of the text. */
  children?: ReactNode
  /** By default the button is as wide as the screen with a margin on both sides. */
  size?: 'flex' | 'screen-width' | 'screen-width-wing' | 'none'
  /** Draws only an outline. */
  hollow?: boolean
  /** Fills the button with a golden gradient under dark letters. */
  gradient?: boolean
  /**
   * Greys the button but does not silence it: presses then go to onDisablePress, if there is one.
   */
  disable?: boolean
  onPress?: () => void
  onDisablePress?: () => void
  wait?: number
  activeOpacity?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const doNothing = () => {}

export function KQButton({
  text = '',
  children,
  size = 'screen-width-wing',
  hollow = false,
  gradient = false,
  disable = false,
  onPress = doNothing,
  onDisablePress,
  wait = 1000,
  activeOpacity = 0.8,
  style,
  textStyle,
}: KQButtonProps) {
  // Both throttles are set up in every render, because hooks must not depend on a condition. The
  // choice between them falls at the press.
  const press = useThrottled(onPress, wait)
  const explain = useThrottled(onDisablePress ?? doNothing, wait)
  const color = disable ? colors.disable : colors.primary
  // Being disabled wins over the gradient: with both set, a filled button has white letters on
  // colors.disable.
  const isGolden = gradient && !disable
  const textColor = hollow ? color : isGolden ? colors.title : colors.white
  return (
    <TouchableOpacity
      accessibilityRole="button"
      // A button that is disabled for the system would not take the press that explains why it is.
      aria-disabled={disable && !onDisablePress}
      activeOpacity={disable ? 1 : activeOpacity}
      onPress={() => (disable ? explain() : press())}
      style={[
        styles.button,
        sizes[size],
        hollow ? { borderWidth: dimensions.hair, borderColor: color } : { backgroundColor: color },
        isGolden && styles.golden,
        style,
      ]}
    >
      {isGolden && (
        <LinearGradient
          colors={gradients.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      )}
      {children ?? (
        <Text numberOfLines={1} style={[styles.text, { color: textColor }, textStyle]}>
          {text}
        </Text>
      )}
    </TouchableOpacity>
  )
}

/**
 * Applied after the base style, so 'screen-width' replaces the radius of 24 with square corners.
 * With a screen of 375 and a margin of 16, the default width is 343.
 */
const sizes = StyleSheet.create({
  flex: { flex: 1 },
  'screen-width': { width: dimensions.sw, borderRadius: 0 },
  'screen-width-wing': { width: dimensions.sw - 2 * dimensions.h, marginHorizontal: dimensions.h },
  none: {},
})

/**
 * The gradient fills the button from behind as its first child. Without the hidden overflow of
 * golden it would stick out at the round corners.
 */
const styles = StyleSheet.create({
  button: { height: 48, justifyContent: 'center', alignItems: 'center', borderRadius: 24 },
  golden: { overflow: 'hidden', backgroundColor: colors.transparent },
  gradient: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  text: { fontSize: 16, fontWeight: fontWeights.Medium },
})
