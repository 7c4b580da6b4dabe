/*
 * Draws an outlined button with a fixed text, which hands each press to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

type StrategyButtonProps = { onPress: () => void; style?: StyleProp<ViewStyle> }

/**
 * The caller's style comes last and can override the button's own, for example to add a margin.
 */
export function StrategyButton({ onPress, style }: StrategyButtonProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.button, style]} onPress={onPress}>
      <Text style={styles.text}>查看全部策略</Text>
    </KQTouchableOpacity>
  )
}

/**
 * A radius of 20 is more than half the height of 32, so the ends are fully round.
 */
const styles = StyleSheet.create({
  button: {
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.gold,
  },
  text: { fontSize: 14, color: colors.gold },
})
