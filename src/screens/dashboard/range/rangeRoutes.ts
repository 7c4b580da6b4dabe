/*
 * Names the range screens, types their params and makes one push function for each. Callers use
 * those functions instead of raw names, so the compiler checks the params against the screen that
 * is opened. Most params carry the role along, since the next screen's content depends on it.
 */
import { pushTo } from '@/core/navigation'
import type { LoginPermissionType } from '@/core/requests/dashboard'
import type { DashItemType } from './codes'

/**
 * These strings link both ends of a route: the push functions below send them and a screen's
 * STACK_CONFIG registers under the same constant. Each must therefore be unique.
 */
export const MANAGE_RANGE_AREA = 'ManageRangeArea'
export const MANAGE_RANGE_AREA_DETAIL = 'ManageRangeAreaDetail'
export const MANAGE_RANGE_CONSULT = 'ManageRangeConsult'
export const MANAGE_RANGE_CONSULT_TREND = 'ManageRangeConsultTrend'
export const MANAGE_RANGE_SUPER_CLIENT = 'ManageRangeSuperClient'
export const MANAGE_RANGE_TEAM = 'ManageRangeTeam'
export const MANAGE_RANGE_TEAM_DETAIL = 'ManageRangeTeamDetail'
export const MANAGE_RANGE_WEALTH = 'ManageRangeWealth'

/** The role in which the manager opened the list. */
export type RangeParams = { permissionType: LoginPermissionType | null }
export type AreaDetailParams = RangeParams & { shopmngAreaname: string; title: string }
/**
 * Name and title are separate because the title may be a joined text, such as team and area.
 */
export type TeamDetailParams = RangeParams & { shopmngTeamname: string; title: string }
/**
 * The person whose trend is shown: the user id of an institutional advisor, or the shop-manager id of a wealth advisor.
 */
export type ConsultTrendParams = RangeParams & {
  /**
   * Either 'wealth_advisor' or 'invest_advisor'. DashItemType is needed only as a type here, so
   * its import vanishes at run time.
   */
  type: (typeof DashItemType)[keyof typeof DashItemType]
  consultId: string
  title: string
}

export const pushToManageRangeAreaScreen = pushTo<RangeParams>(MANAGE_RANGE_AREA)
export const pushToManageRangeAreaDetailScreen = pushTo<AreaDetailParams>(MANAGE_RANGE_AREA_DETAIL)
/**
 * Has no params type, as the screen reads no route params and supplies the FZR role itself when it
 * opens a trend.
 */
export const pushToManageRangeConsultScreen = pushTo(MANAGE_RANGE_CONSULT)
export const pushToManageRangeConsultTrendScreen = pushTo<ConsultTrendParams>(MANAGE_RANGE_CONSULT_TREND)
export const pushToManageRangeSuperClientScreen = pushTo(MANAGE_RANGE_SUPER_CLIENT)
export const pushToManageRangeTeamScreen = pushTo<RangeParams>(MANAGE_RANGE_TEAM)
export const pushToManageRangeTeamDetailScreen = pushTo<TeamDetailParams>(MANAGE_RANGE_TEAM_DETAIL)
export const pushToManageRangeWealthScreen = pushTo<RangeParams>(MANAGE_RANGE_WEALTH)
