import { QueryKeys } from '../query/queryKeys'
import { type LoginType, useAdvisorQuery } from './dashboard'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

// The people and places that a manager answers for. The servers choose and sort them; every list comes in one reply.
// Amounts are in yuan, and what ends in Month is this month's.

export type RangeSort = { sortRule: string; sortOrder: string }

const bookFigures = ['allStockAmount', 'allStockUser', 'allAmountMonth', 'fhuoInvestUserMonth'] as const
const rangeFigures = [...bookFigures, 'teamNum', 'starConsultantNum'] as const
export type RangeFigures = Figures<(typeof rangeFigures)[number]>

/** Reads a list of records with these texts and figures. */
function rowReader<Text extends string, Name extends string>(texts: readonly Text[], figures: readonly Name[]) {
  return (rows: Reply<Text | Name>[] | null | undefined): (Texts<Text> & Figures<Name>)[] =>
    (rows ?? []).map((row) => ({ ...readTexts(row, texts), ...readFigures(row, figures) }))
}
type RowOf<Reader extends (rows: never) => unknown[]> = ReturnType<Reader>[number]

const readAreas = rowReader(['id', 'shopmngAreaname', 'consultantList'], rangeFigures)
const readConsultants = rowReader(
  ['id', 'consultantUserId', 'consultantUserName'],
  [...rangeFigures, 'personalAllAmountMonthRate', 'toUnitAllAmountMonthRate'],
)
const readTeams = rowReader(['id', 'shopmngId', 'shopmngName', 'shopmngTeamname', 'shopmngAreaname'], bookFigures)
const readClients = rowReader(
  ['id', 'userId', 'userName', 'userLevelName', 'shopmngUnitname', 'shopmngAreaname', 'shopmngTeamname', 'shopmngName'],
  ['gmStockAmount', 'smStockAmount'],
)
const readTrend = rowReader(
  ['id', 'dataDate'],
  ['allAmountMonth', 'allStockAmount', 'fhuoInvestUserMonth', 'allStockUser', 'starConsultantNum'],
)

export type RangeArea = RowOf<typeof readAreas>
/** Both rates are fractions: of the advisor's own target, and of what the organisation is to reach. */
export type RangeConsultant = RowOf<typeof readConsultants>
/** A team, or one wealth advisor of it; only advisors have a `shopmngId`. */
export type RangeTeam = RowOf<typeof readTeams>
export type RangeClient = RowOf<typeof readClients>
export type TrendRecord = RowOf<typeof readTrend>

type TypedSort = RangeSort & { loginType: LoginType }
const board = '/lcsDataBoard'

export const requestManagerRangeArea = async (params: TypedSort) =>
  readAreas(await requestData(`${board}/queryManagerRangeArea`, params))
export const useQueryManagerRangeArea = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeArea, [params], () => requestManagerRangeArea(params))

type TrendReply = Parameters<typeof readTrend>[0]
export type AreaTrend = { areaTrendList: TrendRecord[]; starConsultantTrendList: TrendRecord[] }
type AreaName = { loginType: LoginType; shopmngAreaname: string }

export async function requestManagerRangeAreaTrend(params: AreaName): Promise<AreaTrend | null> {
  const data = await requestData<Record<keyof AreaTrend, TrendReply>>(`${board}/queryManagerRangeAreaTrend`, params)
  return (
    data && {
      areaTrendList: readTrend(data.areaTrendList),
      starConsultantTrendList: readTrend(data.starConsultantTrendList),
    }
  )
}
export const useQueryManagerRangeAreaTrend = (params: AreaName) =>
  useAdvisorQuery(QueryKeys.ManagerRangeAreaTrend, [params], () => requestManagerRangeAreaTrend(params))

export const requestInvestAdvisors = async (params: RangeSort) =>
  readConsultants(await requestData(`${board}/queryAllTouGu`, params))
export const useQueryInvestAdvisors = (params: RangeSort) =>
  useAdvisorQuery(QueryKeys.InvestAdvisors, [params], () => requestInvestAdvisors(params))

/** Whose months are asked for: an institutional advisor, or a wealth advisor as their manager sees them. */
export type TrendOwner = { consultantUserId: string } | { loginType: LoginType; shopmngId: string }

export const requestManagerRangeAdvisorTrend = async (owner: TrendOwner) =>
  readTrend(
    await requestData(
      'shopmngId' in owner ? `${board}/queryManagerRangeCaiguDetail` : `${board}/queryTouGuTrend`,
      owner,
    ),
  )
export const useQueryManagerRangeAdvisorTrend = (owner: TrendOwner) =>
  useAdvisorQuery(QueryKeys.ManagerRangeAdvisorTrend, [owner], () => requestManagerRangeAdvisorTrend(owner))

/** `type`: "" all, "1" friends with public funds, "2" with private ones. */
export const requestManagerRangeSuperClient = async (params: { type: string }) =>
  readClients(await requestData(`${board}/queryManagerRangeBigClientList`, params))
export const useQueryManagerRangeSuperClient = (params: { type: string }) =>
  useAdvisorQuery(QueryKeys.ManagerRangeSuperClient, [params], () => requestManagerRangeSuperClient(params))

export const requestManagerRangeTeam = async (params: TypedSort) =>
  readTeams(await requestData(`${board}/queryManagerRangeTeam`, params))
export const useQueryManagerRangeTeam = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeTeam, [params], () => requestManagerRangeTeam(params))

export type TeamDetail = { trendList: TrendRecord[]; teamList: RangeTeam[] }
type TeamName = { loginType: LoginType; shopmngTeamname: string }

export async function requestManagerRangeTeamDetail(params: TeamName): Promise<TeamDetail | null> {
  const data = await requestData<{ trendList?: TrendReply; teamList?: Parameters<typeof readTeams>[0] }>(
    `${board}/queryManagerRangeTeamDetail`,
    params,
  )
  return data && { trendList: readTrend(data.trendList), teamList: readTeams(data.teamList) }
}
export const useQueryManagerRangeTeamDetail = (params: TeamName) =>
  useAdvisorQuery(QueryKeys.ManagerRangeTeamDetail, [params], () => requestManagerRangeTeamDetail(params))

export const requestManagerRangeWealth = async (params: TypedSort) =>
  readTeams(await requestData(`${board}/queryManagerRangeCaiguList`, params))
export const useQueryManagerRangeWealth = (params: TypedSort) =>
  useAdvisorQuery(QueryKeys.ManagerRangeWealth, [params], () => requestManagerRangeWealth(params))
