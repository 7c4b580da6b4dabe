import { Keyboard, StyleSheet } from 'react-native'
import { VQButton } from '@/screens/planning/widgets/VQButton'

type GenerateButtonProps = {
  /** The server has reckoned with the answers as they stand. */
  isReady: boolean
  /** It has, but one of them is being changed; leaving the field has it reckon anew. */
  isBehind: boolean
  onPress: () => void
}

export function GenerateButton({ isReady, isBehind, onPress }: GenerateButtonProps) {
  return (
    <VQButton
      type="gradient"
      text="生成方案"
      disable={!isReady}
      style={styles.button}
      onPress={onPress}
      onDisablePress={isBehind ? Keyboard.dismiss : undefined}
    />
  )
}

const styles = StyleSheet.create({ button: { marginTop: 30 } })
