import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated'
import { colors } from '@/res'
import { fontFamily } from '@/res/fontFamily'

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput)

type ReTextProps = { text: SharedValue<string>; lineHeight?: number; style?: StyleProp<TextStyle> }

/** A line of text that shows a shared value. It changes on the UI thread, without a new drawing by React. */
export function ReText({ text, lineHeight = 18, style }: ReTextProps) {
  // Only text fields can change their text from there.
  const animatedProps = useAnimatedProps(() => ({ text: text.value, defaultValue: text.value }) as TextInputProps)
  return (
    <AnimatedTextInput
      editable={false}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      animatedProps={animatedProps}
      style={[styles.text, { lineHeight }, style]}
    />
  )
}

const styles = StyleSheet.create({
  text: { margin: 0, padding: 0, fontFamily, fontSize: 14, color: colors.primary },
})
