import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, gradients } from '@/res'
import { type BarColors, GrowingBar } from './GrowingBar'
import { getWidth } from './planFigures'

type VQProgressBarProps = {
  /** In percent, as `maxPropress` is. */
  progress?: number
  maxPropress?: number
  gradientColors?: BarColors
  /** In yuan a month. */
  text: Figure
  style?: StyleProp<ViewStyle>
}

export function VQProgressBar({
  progress = 0,
  maxPropress = 100,
  gradientColors = gradients.primary,
  text,
  style,
}: VQProgressBarProps) {
  return (
    <View style={style}>
      <GrowingBar
        width={getWidth(progress, maxPropress)}
        gradientColors={gradientColors}
        style={progress > 0 && styles.begun}
      />
      <Text style={styles.amount}>{`${formatMoney(text)}元/月`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  begun: { backgroundColor: colors.white },
  amount: { marginTop: 4, fontSize: 13, color: colors.title, fontVariant: ['tabular-nums'] },
})
