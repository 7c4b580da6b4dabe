import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { stylez } from '@/res'

/** The pattern for a new screen. */
function TemplateScreen() {
  return (
    <Scaffold titleBar={{ title: '模板页面', bottomLine: true }}>
      <Text style={stylez.font16_colorTitle}>模板页面</Text>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Template', component: TemplateScreen }
