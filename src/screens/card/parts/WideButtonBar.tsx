import { StyleSheet } from 'react-native'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { colors, dimensions } from '@/res'

type WideButtonBarProps = { text: string; disable?: boolean; onPress: () => void }

/** A wide button at the bottom of a screen. */
export const WideButtonBar = ({ text, disable, onPress }: WideButtonBarProps) => (
  <SafeAreaBottom style={styles.bar}>
    <KQButton gradient text={text} disable={disable} style={styles.button} onPress={onPress} />
  </SafeAreaBottom>
)

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 10,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  button: { borderRadius: 24 },
})
