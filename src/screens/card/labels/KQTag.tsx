import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, hairs } from '@/res'

type KQTagProps = {
  text: string
  selected?: boolean
  onSelectChanged?: (selected: boolean) => void
  disable?: boolean
  /** The colour when selected. */
  tintColor?: ColorValue
  /** The text colour when not selected. */
  textColor?: ColorValue
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A label that can be switched on and off. The parent keeps its state. */
export const KQTag = ({
  text,
  selected = false,
  onSelectChanged,
  disable = false,
  tintColor = colors.primary,
  textColor = colors.title,
  style,
  textStyle,
}: KQTagProps) => (
  <KQTouchableOpacity
    wait={0}
    role="checkbox"
    aria-checked={selected}
    onPress={disable ? undefined : () => onSelectChanged?.(!selected)}
    style={[styles.tag, selected && { backgroundColor: tintColor, borderColor: tintColor }, style]}
  >
    <Text style={[styles.text, { color: selected ? colors.white : textColor }, textStyle]}>{text}</Text>
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  tag: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: hairs(2),
    borderRadius: 15,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14 },
})
