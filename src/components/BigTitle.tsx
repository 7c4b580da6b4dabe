/*
 * Draws a title as a text that screen readers announce as a header, and that can also react to
 * presses and long presses.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { colors, dimensions, fontWeights } from '@/res'
import { Text } from './basics'

export type BigTitleProps = {
  text?: string
  style?: StyleProp<TextStyle>
  onPress?: () => void
  onLongPress?: () => void
}

/** The large title of the sign-in and password screens. */
export function BigTitle({ text = '', style, onPress, onLongPress }: BigTitleProps) {
  // On iOS a text with a press handler turns grey while it is held. suppressHighlighting prevents
  // this, so the title doesn't look like a button.
  return (
    <Text
      accessibilityRole="header"
      suppressHighlighting
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.text, style]}
    >
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: {
    marginTop: 34,
    marginLeft: dimensions.h,
    fontSize: 28,
    lineHeight: 40,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
})
