import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { colors, gradients } from '@/res'
import { ServerMaintainingTipView } from '@/screens/maintenance/ServerMaintainingTipView'
import { useHomeDuties } from './useHomeDuties'

/** The first tab. Its panels are not built yet; the duties of a signed-in advisor that belong to it are. */
function HomeScreen({ navigation }: ScreenProps) {
  useHomeDuties(navigation)
  return (
    <Scaffold
      statusBar={{ barStyle: 'light-content' }}
      titleBar={{
        title: 'Orvela',
        titleColor: colors.white,
        hideBackButton: true,
        style: { backgroundColor: gradients.brand[0] },
      }}
    >
      <ServerMaintainingTipView />
      <StatefulContainer type="empty" emptyText="首页正在建设中" />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Home', component: HomeScreen }
