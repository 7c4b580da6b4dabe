/*
 * Draws a given text above a thin line, in the place of an editable field. It holds no state and
 * takes no input; without a text the line still shows.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, hairs } from '@/res'

type Props = { style?: StyleProp<ViewStyle>; text?: string; color?: string; fontSize?: number }

/** Looks like a text field whose value may not be changed. */
export function FakeInput({ style, text = '', color = colors.title, fontSize = 16 }: Props) {
  return (
    <View style={style}>
      <Text style={{ color, fontSize }}>{text}</Text>
      <View style={styles.line} />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { height: hairs(2), marginTop: 10, backgroundColor: colors.line },
})
