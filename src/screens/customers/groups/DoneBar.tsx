import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { colors, dimensions } from '@/res'

type DoneBarProps = { text?: string; disable?: boolean; onDone: () => void }

export function DoneBar({ text = '', disable, onDone }: DoneBarProps) {
  return (
    <SafeAreaBottom style={styles.ground}>
      <View style={styles.bar}>
        <Text style={styles.text}>{text}</Text>
        <KQButton gradient text="完成" size="none" disable={disable} style={styles.button} onPress={onDone} />
      </View>
    </SafeAreaBottom>
  )
}

const styles = StyleSheet.create({
  ground: { borderTopWidth: dimensions.hair, borderTopColor: colors.line, backgroundColor: colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', height: 60, paddingLeft: 16, paddingRight: dimensions.h },
  text: { flex: 1, fontSize: 15, color: colors.content },
  button: { width: 112, height: 40, borderRadius: 20 },
})
