import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'

/** The friends tab, not built yet. */
function CustomerScreen() {
  return (
    <Scaffold titleBar={{ title: '好友', hideBackButton: true }}>
      <StatefulContainer type="empty" emptyText="该页面正在建设中" />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Customer', component: CustomerScreen }
