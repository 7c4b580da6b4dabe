import { Cell } from '@/components/Cell'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { pushToCancleAccountScreen } from '@/screens/signin/cancellation/cancellationRoute'
import { pushToLoginSettingsScreen } from '@/screens/signin/settings/loginSettingsRoute'

/** The advisor's own tab. Only its two entries to the account are built yet. */
function MineScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '我的', hideBackButton: true, bottomLine: true }}>
      <Cell title="登录设置" showArrow onPress={() => pushToLoginSettingsScreen(navigation)} />
      <Divider />
      <Cell title="注销账户" showArrow onPress={() => pushToCancleAccountScreen(navigation)} />
      <Divider />
      <StatefulContainer type="empty" emptyText="该页面正在建设中" />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Mine', component: MineScreen }
