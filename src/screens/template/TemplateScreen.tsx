/*
 * Shows a title bar and one line of text. The name in `STACK_CONFIG` has to equal the one that
 * `pushToTemplateScreen` pushes.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { colors, dimensions } from '@/res'

/** The pattern for a new screen. */
function TemplateScreen() {
  return (
    <Scaffold titleBar={{ title: '模板页面', bottomLine: true }}>
      <Text style={styles.text}>模板页面</Text>
    </Scaffold>
  )
}

const styles = StyleSheet.create({ text: { padding: dimensions.h, fontSize: 16, color: colors.title } })

export const STACK_CONFIG = { name: 'Template', component: TemplateScreen }
