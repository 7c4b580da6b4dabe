import { QueryKeys } from '../query/queryKeys'
import { type LoginType, useAdvisorQuery } from './dashboard'
import { figure, list, optional, record, requestData, text } from './requestData'

// The people and places that a manager answers for. The servers choose and sort them; every list comes in one reply.
// Amounts are in yuan, and members that end in Month belong to this month.

export type RangeSort = { sortRule: string; sortOrder: string }

const book = { allStockAmount: figure, allStockUser: figure, allAmountMonth: figure, fhuoInvestUserMonth: figure }
const range = { ...book, teamNum: figure, starConsultantNum: figure }

const readArea = record({ id: text, shopmngAreaname: text, consultantList: text, ...range })
export type RangeArea = ReturnType<typeof readArea>
export type RangeFigures = Pick<RangeArea, keyof typeof range>

const readConsultant = record({
  id: text,
  consultantUserId: text,
  consultantUserName: text,
  ...range,
  /** The fraction reached of the advisor's own target. */
  personalAllAmountMonthRate: figure,
  /** The fraction of the organisation's target. */
  toUnitAllAmountMonthRate: figure,
})
export type RangeConsultant = ReturnType<typeof readConsultant>

/** A team, or one wealth advisor of it. */
const readTeam = record({
  id: text,
  /** Empty for a team. */
  shopmngId: text,
  shopmngName: text,
  shopmngTeamname: text,
  shopmngAreaname: text,
  ...book,
})
export type RangeTeam = ReturnType<typeof readTeam>

const readClient = record({
  id: text,
  userId: text,
  userName: text,
  userLevelName: text,
  shopmngUnitname: text,
  shopmngAreaname: text,
  shopmngTeamname: text,
  shopmngName: text,
  gmStockAmount: figure,
  smStockAmount: figure,
})
export type RangeClient = ReturnType<typeof readClient>

const readMonth = record({ id: text, dataDate: text, ...book, starConsultantNum: figure })
export type TrendRecord = ReturnType<typeof readMonth>

type TypedSort = RangeSort & { loginType: LoginType }
const board = '/lcsDataBoard'

export const requestManagerRangeArea = async (params: TypedSort) =>
  list(readArea)(await requestData(`${board}/queryManagerRangeArea`, params))
export const useQueryManagerRangeArea = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeArea, [params], () => requestManagerRangeArea(params))

const readAreaTrend = record({ areaTrendList: list(readMonth), starConsultantTrendList: list(readMonth) })
type AreaName = { loginType: LoginType; shopmngAreaname: string }

export const requestManagerRangeAreaTrend = async (params: AreaName) =>
  optional(readAreaTrend)(await requestData(`${board}/queryManagerRangeAreaTrend`, params))
export const useQueryManagerRangeAreaTrend = (params: AreaName) =>
  useAdvisorQuery(QueryKeys.ManagerRangeAreaTrend, [params], () => requestManagerRangeAreaTrend(params))

export const requestInvestAdvisors = async (params: RangeSort) =>
  list(readConsultant)(await requestData(`${board}/queryAllTouGu`, params))
export const useQueryInvestAdvisors = (params: RangeSort) =>
  useAdvisorQuery(QueryKeys.InvestAdvisors, [params], () => requestInvestAdvisors(params))

/** The months of an institutional advisor, or of a wealth advisor as their manager sees them. */
export type TrendOwner = { consultantUserId: string } | { loginType: LoginType; shopmngId: string }

export const requestManagerRangeAdvisorTrend = async (owner: TrendOwner) =>
  list(readMonth)(
    await requestData(
      'shopmngId' in owner ? `${board}/queryManagerRangeCaiguDetail` : `${board}/queryTouGuTrend`,
      owner,
    ),
  )
export const useQueryManagerRangeAdvisorTrend = (owner: TrendOwner) =>
  useAdvisorQuery(QueryKeys.ManagerRangeAdvisorTrend, [owner], () => requestManagerRangeAdvisorTrend(owner))

/** `type`: "" all, "1" friends with public funds, "2" with private ones. */
export const requestManagerRangeSuperClient = async (params: { type: string }) =>
  list(readClient)(await requestData(`${board}/queryManagerRangeBigClientList`, params))
export const useQueryManagerRangeSuperClient = (params: { type: string }) =>
  useAdvisorQuery(QueryKeys.ManagerRangeSuperClient, [params], () => requestManagerRangeSuperClient(params))

export const requestManagerRangeTeam = async (params: TypedSort) =>
  list(readTeam)(await requestData(`${board}/queryManagerRangeTeam`, params))
export const useQueryManagerRangeTeam = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeTeam, [params], () => requestManagerRangeTeam(params))

const readTeamDetail = record({ trendList: list(readMonth), teamList: list(readTeam) })
type TeamName = { loginType: LoginType; shopmngTeamname: string }

export const requestManagerRangeTeamDetail = async (params: TeamName) =>
  optional(readTeamDetail)(await requestData(`${board}/queryManagerRangeTeamDetail`, params))
export const useQueryManagerRangeTeamDetail = (params: TeamName) =>
  useAdvisorQuery(QueryKeys.ManagerRangeTeamDetail, [params], () => requestManagerRangeTeamDetail(params))

export const requestManagerRangeWealth = async (params: TypedSort) =>
  list(readTeam)(await requestData(`${board}/queryManagerRangeCaiguList`, params))
export const useQueryManagerRangeWealth = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeWealth, [params], () => requestManagerRangeWealth(params))
