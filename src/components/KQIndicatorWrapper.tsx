/*
 * Shows a spinner with a text beside it, near the top of a white area that fills its parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'
import { KQIndicator, type KQIndicatorProps } from './KQIndicator'

type KQIndicatorWrapperProps = {
  text?: string
  indicator?: KQIndicatorProps
  textPosition?: keyof typeof directions
  style?: StyleProp<ViewStyle>
}

export function KQIndicatorWrapper({ text = '', indicator, textPosition = 'bottom', style }: KQIndicatorWrapperProps) {
  return (
    <View style={[styles.root, style]}>
      <View style={[styles.content, directions[textPosition]]}>
        <KQIndicator {...indicator} />
        <View style={styles.gap} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  )
}

/**
 * The names tell where the text stands. The children are ordered spinner, gap, text, so 'top' and
 * 'left' need the reversed directions.
 */
const directions = StyleSheet.create({
  bottom: { flexDirection: 'column' },
  top: { flexDirection: 'column-reverse' },
  left: { flexDirection: 'row-reverse' },
  right: { flexDirection: 'row' },
})

/**
 * The gap is a square, so it separates spinner and text by 8 in a column as well as in a row.
 */
const styles = StyleSheet.create({
  root: { flex: 1, width: '100%', alignItems: 'center', paddingTop: 32, backgroundColor: colors.white },
  content: { alignItems: 'center' },
  gap: { width: 8, height: 8 },
  text: { fontSize: 12, color: colors.content },
})
