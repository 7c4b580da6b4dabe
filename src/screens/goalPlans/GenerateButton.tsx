import { Keyboard, StyleSheet } from 'react-native'
import { VQButton } from '@/screens/planning/widgets/VQButton'

type GenerateButtonProps = {
  /** The server has reckoned with the answers as they stand. */
  isReady: boolean
  /** It has, but one of them is being changed; leaving the field has it reckon anew. */
  isBehind: boolean
  /** Given after the server couldn't reckon: asks it again. */
  onRetry?: () => void
  onPress: () => void
}

export function GenerateButton({ isReady, isBehind, onRetry, onPress }: GenerateButtonProps) {
  return (
    <VQButton
      type="gradient"
      text="生成方案"
      disable={!isReady}
      style={styles.button}
      onPress={onPress}
      onDisablePress={isBehind ? Keyboard.dismiss : onRetry}
    />
  )
}

const styles = StyleSheet.create({ button: { marginTop: 30 } })
