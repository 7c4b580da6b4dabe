import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { Text } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

type PlainTextProps = {
  text: string
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** A link as wide as the screen at the end of a card, such as "查看详情". */
export function PlainText({ text, textStyle, style, onPress }: PlainTextProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.row, style]} onPress={onPress}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { width: dimensions.sw, height: 48, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 14, color: colors.primaryBlue },
})
