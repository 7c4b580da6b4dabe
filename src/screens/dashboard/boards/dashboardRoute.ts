/*
 * Holds the names of the two dashboards and their typed push functions. The screens register under
 * the same names, which is how a push finds them.
 */
import { pushTo } from '@/core/navigation'
import type { LoginPermissionType } from '@/core/requests/dashboard'

export const LEADER_DASHBOARD = 'LeaderDashboard'
export const ADVISOR_DASHBOARD = 'AdvisorDashboard'

type Permission = { permissionType: LoginPermissionType | null }
export type LeaderDashboardParams = Permission & { isShow?: boolean }
export type AdvisorDashboardParams = Permission

export const pushToLeaderDashboardScreen = pushTo<LeaderDashboardParams>(LEADER_DASHBOARD)
export const pushToAdvisorDashboardScreen = pushTo<AdvisorDashboardParams>(ADVISOR_DASHBOARD)
