import { LateView } from '@/components/LateView'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { gestureSetupCode } from './gestureSetupCode'

/** Replaces the pattern. The switch for the gesture lock stays as it is. */
function GestureSettingsScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '设置手势密码' }}>
      <LateView code={gestureSetupCode} props={{ onSetupSuccess: () => closeScreen(navigation) }} />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'GestureSettings', component: GestureSettingsScreen }
