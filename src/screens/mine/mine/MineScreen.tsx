import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'

/** The advisor's own tab, not built yet. */
function MineScreen() {
  return (
    <Scaffold titleBar={{ title: '我的', hideBackButton: true }}>
      <StatefulContainer type="empty" emptyText="该页面正在建设中" />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Mine', component: MineScreen }
