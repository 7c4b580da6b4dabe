import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { useThrottled } from '@/components/useThrottled'
import { colors, dimensions, gradients } from '@/res'

type VQButtonProps = {
  text?: string
  type: 'gradient' | 'white'
  disable?: boolean
  /** The time after a press in which further presses are ignored, in milliseconds. */
  wait?: number
  activeOpacity?: number
  onPress?: () => void
  onDisablePress?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const doNothing = () => {}

/** The round button of planning. */
export function VQButton({
  text = '',
  type,
  disable = false,
  wait = 1000,
  activeOpacity = 0.8,
  onPress = doNothing,
  onDisablePress,
  style,
  textStyle,
}: VQButtonProps) {
  const press = useThrottled(onPress, wait)
  const explain = useThrottled(onDisablePress ?? doNothing, wait)
  const isWhite = type === 'white'
  return (
    <TouchableOpacity
      accessibilityRole="button"
      // With a press that explains why, the button must not count as disabled.
      aria-disabled={disable && !onDisablePress}
      activeOpacity={disable ? 1 : activeOpacity}
      onPress={() => (disable ? explain() : press())}
      style={[styles.button, isWhite && styles.white, style]}
    >
      {!isWhite &&
        (disable ? (
          <View style={[styles.fill, styles.disabled]} />
        ) : (
          <LinearGradient
            colors={gradients.miravoNextColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fill}
          />
        ))}
      <Text
        style={[styles.text, isWhite && styles.whiteText, isWhite && disable && styles.disabledWhiteText, textStyle]}
      >
        {text}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    height: 48,
    marginHorizontal: dimensions.h,
    borderRadius: 48,
    justifyContent: 'center',
    alignItems: 'center',
    overflow: 'hidden',
  },
  white: { backgroundColor: colors.white },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  disabled: { backgroundColor: '#E0E0E1' },
  text: { fontSize: 18, color: colors.white },
  whiteText: { color: colors.primaryBlue },
  disabledWhiteText: { opacity: 0.4 },
})
