/*
 * Draws the plain wide button that the developer tabs use for their actions.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

type DevButtonProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> }

export function DevButton({ text, onPress, style }: DevButtonProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.button, style]} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
    </KQTouchableOpacity>
  )
}

/**
 * The height is a minimum, so a long text that wraps makes the button taller instead of being cut
 * off. The caller's style comes after this one and wins where both set the same property.
 */
const styles = StyleSheet.create({
  button: {
    width: dimensions.cw,
    minHeight: 44,
    paddingHorizontal: dimensions.h,
    paddingVertical: 8,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryLight,
  },
  text: { fontSize: 15, lineHeight: 22, color: colors.title, textAlign: 'center' },
})
