import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, dimensions, fontWeights } from '@/res'
import { Text } from './basics'

type SubtitleViewProps = {
  title: string
  titleStyle?: StyleProp<TextStyle>
  /** Shown at the right end. */
  prompt?: string
  promptStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** The title of a section, with a short upright line before it. */
export function SubtitleView({ title, titleStyle, prompt = '', promptStyle, style }: SubtitleViewProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.bar} />
      <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <Text style={[styles.prompt, promptStyle]}>{prompt}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dimensions.h, paddingBottom: 10 },
  bar: { width: 2.5, height: 13, borderRadius: 1.25, backgroundColor: colors.primary },
  title: { flex: 1, marginLeft: 10, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  prompt: { fontSize: 14, color: colors.content },
})
