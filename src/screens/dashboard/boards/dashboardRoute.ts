import { type Navigation, pushToScreen } from '@/core/navigation'
import type { LoginPermissionType } from '@/core/requests/dashboard'

export const LEADER_DASHBOARD = 'LeaderDashboard'
export const ADVISOR_DASHBOARD = 'AdvisorDashboard'

type Permission = { permissionType: LoginPermissionType | null }
export type LeaderDashboardParams = Permission & { isShow?: boolean }
export type AdvisorDashboardParams = Permission

export function pushToLeaderDashboardScreen(navigation: Navigation, params: LeaderDashboardParams) {
  pushToScreen(navigation, LEADER_DASHBOARD, params)
}

export function pushToAdvisorDashboardScreen(navigation: Navigation, params: AdvisorDashboardParams) {
  pushToScreen(navigation, ADVISOR_DASHBOARD, params)
}
