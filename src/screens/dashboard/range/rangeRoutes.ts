import { type Navigation, pushToScreen } from '@/core/navigation'
import type { LoginPermissionType } from '@/core/requests/dashboard'
import type { DashItemType } from './codes'

export const MANAGE_RANGE_AREA = 'ManageRangeArea'
export const MANAGE_RANGE_AREA_DETAIL = 'ManageRangeAreaDetail'
export const MANAGE_RANGE_CONSULT = 'ManageRangeConsult'
export const MANAGE_RANGE_CONSULT_TREND = 'ManageRangeConsultTrend'
export const MANAGE_RANGE_SUPER_CLIENT = 'ManageRangeSuperClient'
export const MANAGE_RANGE_TEAM = 'ManageRangeTeam'
export const MANAGE_RANGE_TEAM_DETAIL = 'ManageRangeTeamDetail'
export const MANAGE_RANGE_WEALTH = 'ManageRangeWealth'

/** As whom the manager looks. */
export type RangeParams = { permissionType: LoginPermissionType | null }
export type AreaDetailParams = RangeParams & { shopmngAreaname: string; title: string }
export type TeamDetailParams = RangeParams & { shopmngTeamname: string; title: string }
/** Whose months are shown: an institutional advisor's, by user id, or a wealth advisor's, by shop-manager id. */
export type ConsultTrendParams = RangeParams & {
  type: (typeof DashItemType)[keyof typeof DashItemType]
  consultId: string
  title: string
}

export const pushToManageRangeAreaScreen = (navigation: Navigation, params: RangeParams) =>
  pushToScreen(navigation, MANAGE_RANGE_AREA, params)
export const pushToManageRangeAreaDetailScreen = (navigation: Navigation, params: AreaDetailParams) =>
  pushToScreen(navigation, MANAGE_RANGE_AREA_DETAIL, params)
export const pushToManageRangeConsultScreen = (navigation: Navigation) => pushToScreen(navigation, MANAGE_RANGE_CONSULT)
export const pushToManageRangeConsultTrendScreen = (navigation: Navigation, params: ConsultTrendParams) =>
  pushToScreen(navigation, MANAGE_RANGE_CONSULT_TREND, params)
export const pushToManageRangeSuperClientScreen = (navigation: Navigation) =>
  pushToScreen(navigation, MANAGE_RANGE_SUPER_CLIENT)
export const pushToManageRangeTeamScreen = (navigation: Navigation, params: RangeParams) =>
  pushToScreen(navigation, MANAGE_RANGE_TEAM, params)
export const pushToManageRangeTeamDetailScreen = (navigation: Navigation, params: TeamDetailParams) =>
  pushToScreen(navigation, MANAGE_RANGE_TEAM_DETAIL, params)
export const pushToManageRangeWealthScreen = (navigation: Navigation, params: RangeParams) =>
  pushToScreen(navigation, MANAGE_RANGE_WEALTH, params)
