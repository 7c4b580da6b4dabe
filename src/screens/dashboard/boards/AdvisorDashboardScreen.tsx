/*
 * Shows the advisors' dashboard and, to a user whose permission is FZR_TG, a title bar action that
 * leads on to the leaders' one.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { LoginPermissionType } from '@/core/requests/dashboard'
import { colors } from '@/res'
import { DataBoardView } from './DataBoardView'
import { ADVISOR_DASHBOARD, type AdvisorDashboardParams, pushToLeaderDashboardScreen } from './dashboardRoute'

function AdvisorDashboardScreen({ navigation, route }: ScreenProps<AdvisorDashboardParams>) {
  const { permissionType } = route.params
  const leaderBoard = {
    longText: '负责人看板',
    textColor: colors.title,
    textSize: 14,
    // The permission passed on is FZR, not the user's own FZR_TG, because the board compares with
    // FZR exactly: FZR_TG would bring up the advisors' targets and ranges there. isShow gives the
    // leaders' screen its link back.
    onPress: () => pushToLeaderDashboardScreen(navigation, { permissionType: LoginPermissionType.FZR, isShow: true }),
  }
  const isLeaderToo = permissionType === LoginPermissionType.FZR_TG
  return (
    <Scaffold titleBar={{ title: '机构投顾看板', bottomLine: true, actions: isLeaderToo ? [leaderBoard] : [] }}>
      <DataBoardView navigation={navigation} permissionType={permissionType} loginType={2} />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: ADVISOR_DASHBOARD, component: AdvisorDashboardScreen }
