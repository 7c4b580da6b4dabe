/*
 * Shows the same DataBoardView as the advisors' screen, but with loginType 1, which makes it query
 * and name the leader.
 */
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { colors } from '@/res'
import { DataBoardView } from './DataBoardView'
import { LEADER_DASHBOARD, type LeaderDashboardParams } from './dashboardRoute'

function LeaderDashboardScreen({ navigation, route }: ScreenProps<LeaderDashboardParams>) {
  const { permissionType, isShow = false } = route.params
  // The advisors' dashboard pushes this screen with isShow set, so closing leads back there. If
  // isShow is absent it counts as false, and the bar has no action.
  const back = { longText: '投顾看板', textColor: colors.title, textSize: 14, onPress: () => closeScreen(navigation) }
  return (
    <Scaffold titleBar={{ title: '负责人看板', bottomLine: true, actions: isShow ? [back] : [] }}>
      <DataBoardView navigation={navigation} permissionType={permissionType} loginType={1} />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: LEADER_DASHBOARD, component: LeaderDashboardScreen }
