import { StyleSheet, View } from 'react-native'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { colors, dimensions } from '@/res'

type Button = { text: string; onPress: () => void }

/** The two buttons at the bottom of a screen. The right one is for the usual action. */
export function ButtonPair({ left, right }: { left: Button; right: Button }) {
  return (
    <SafeAreaBottom style={styles.bar}>
      <View style={styles.buttons}>
        <KQButton {...left} hollow size="flex" style={styles.button} />
        <KQButton {...right} gradient size="flex" style={styles.button} />
      </View>
    </SafeAreaBottom>
  )
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: dimensions.hair, borderTopColor: colors.line, backgroundColor: colors.white },
  buttons: { flexDirection: 'row', gap: 10, paddingVertical: 10, paddingHorizontal: dimensions.h },
  button: { height: 44, borderRadius: 22 },
})
