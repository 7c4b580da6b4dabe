import { Keyboard, StyleSheet } from 'react-native'
import { VQButton } from '@/screens/planning/widgets/VQButton'

type GenerateButtonProps = {
  /** True once the server has worked out a result for the present answers. */
  isReady: boolean
  /** True while an answer is being typed. A press then leaves the field, which has the result worked out anew. */
  isBehind: boolean
  /** Given after a request for the result has failed: sends it again. */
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
