import { StyleSheet } from 'react-native'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { useIsEditable } from './Answers'

type NextButtonProps = {
  text?: string
  /** Leads on when the answers can only be read, and nothing is to be saved. */
  onSkip: () => void
  onSave: () => unknown
}

export function NextButton({ text = '下一步', onSkip, onSave }: NextButtonProps) {
  const isEditable = useIsEditable()
  return <VQButton type="gradient" text={text} style={styles.button} onPress={isEditable ? onSave : onSkip} />
}

const styles = StyleSheet.create({ button: { marginTop: 30 } })
