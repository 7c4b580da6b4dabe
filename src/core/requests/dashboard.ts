import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { type QueryKey, QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

/** Whose figures an advisor may look at. */
export const LoginPermissionType = {
  /** A plain advisor: none but their own. */
  LCS: 0,
  /** Leader and institutional advisor in one. */
  FZR_TG: 1,
  /** A leader. */
  FZR: 2,
  /** An institutional advisor. */
  TG: 3,
} as const
export type LoginPermissionType = (typeof LoginPermissionType)[keyof typeof LoginPermissionType]

/** Who looks: 1 a leader, 2 an institutional advisor. The servers choose and count accordingly. */
export type LoginType = 1 | 2
export const loginTypeOf = (permission: LoginPermissionType | null): LoginType =>
  permission === LoginPermissionType.FZR ? 1 : 2

/** A query of the signed-in advisor's own, kept apart by what it was asked with. */
export function useAdvisorQuery<Data>(key: QueryKey, params: readonly unknown[], queryFn: () => Promise<Data>) {
  const { isLogin, userId } = useLogin()
  return useQuery({ queryKey: [key, userId, ...params], queryFn, enabled: isLogin })
}

export const requestLoginPermission = () =>
  requestData<{ type?: LoginPermissionType }>('/lcsDataBoard/checkLoginPermission')
export const useQueryLoginPermission = () => useAdvisorQuery(QueryKeys.LoginPermission, [], requestLoginPermission)

// Targets and range

/** New investment in yuan; rates are fractions and may exceed 1. */
export type TargetProgress = { amount: number | null; target: number | null; rate: number | null }
export type PeriodTargets = {
  unit: TargetProgress
  personal: TargetProgress
  /** What the person has added to the organisation's amount, as a fraction of it. */
  contribution: number | null
}

const boardTexts = ['consultantUserName', 'chargeUserName', 'shopmngUnitname'] as const
const rangeCounts = ['areaNum', 'teamNum', 'starConsultantNum', 'consultantNum', 'primaryClientNum'] as const
export type DataBoard = Texts<(typeof boardTexts)[number]> &
  Figures<(typeof rangeCounts)[number]> & {
    /** Of the month, the quarter and the year. */
    targets: [PeriodTargets, PeriodTargets, PeriodTargets]
  }

export async function requestAdviserDataBoard(params: { loginType: LoginType }): Promise<DataBoard | null> {
  const data = await requestData<Record<string, Figure>>('/lcsDataBoard/queryLcsDataBoard', params)
  if (!data) return null
  const progress = (whose: 'unit' | 'personal', period: string): TargetProgress => {
    const name = `${whose}AllAmount${period}`
    return {
      amount: readFigure(data[name]),
      target: readFigure(data[`${name}Target`]),
      rate: readFigure(data[`${name}Rate`]),
    }
  }
  const targets = (period: string): PeriodTargets => ({
    unit: progress('unit', period),
    personal: progress('personal', period),
    contribution: readFigure(data[`toUnitAllAmount${period}Rate`]),
  })
  return {
    ...readTexts(data, boardTexts),
    ...readFigures(data, rangeCounts),
    targets: [targets('Month'), targets('Season'), targets('Year')],
  }
}
export const useQueryAdviserDataBoard = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdviserDataBoard, [params], () => requestAdviserDataBoard(params))

// Stock

const stockFigures = ['fhuoStockAmount', 'smStockAmount', 'fhuoGroupAmount', 'fhuoAmount', 'smAmount'] as const
/**
 * What was held at the end of a period and newly invested during it, in yuan: public funds but for money-market ones
 * (fhuo), portfolios of them (fhuoGroup) and private funds (sm).
 */
export type StockRecord = Texts<'dataDate'> & Figures<(typeof stockFigures)[number]>
export type StockData = { monthList: StockRecord[]; quarterList: StockRecord[]; yearList: StockRecord[] }

export async function requestAdvisorStockData(params: { loginType: LoginType }): Promise<StockData | null> {
  type Sent = { [List in keyof StockData]?: Reply<keyof StockRecord>[] | null }
  const data = await requestData<Sent>('/lcsDataBoard/queryLcsStockData', params)
  const read = (rows: Reply<keyof StockRecord>[] | null | undefined) =>
    (rows ?? []).map((row) => ({ ...readTexts(row, ['dataDate']), ...readFigures(row, stockFigures) }))
  return data && { monthList: read(data.monthList), quarterList: read(data.quarterList), yearList: read(data.yearList) }
}
export const useQueryAdvisorStockData = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdvisorStockData, [params], () => requestAdvisorStockData(params))

// Stars

const starTexts = [
  'managerUserId',
  'managerUserName',
  'starIdCur',
  'shopmngAreaname',
  'shopmngTeamname',
  'priorPeriodStarName',
] as const
const starFigures = [
  'fhjSimuStockAmount',
  'targetStockScale',
  'fhjSimuStockUsers',
  'targetStockCustomerNum',
  'isFundQualify',
] as const
/** A wealth advisor against what the grade asks for; `fhjSimuStockAmount` is in yuan, `targetStockScale` in 万. */
export type StarAdvisor = Texts<(typeof starTexts)[number]> & Figures<(typeof starFigures)[number]>

const starCounts = [
  'wealthCounselorNum',
  'oneStarNum',
  'twoStarNum',
  'threeStarNum',
  'fourStarNum',
  'fiveStarNum',
] as const
type AdvisorLists<Name extends string> = Record<Name, StarAdvisor[]> & Figures<`${Name}Num`>
/** Who is about to change the grade, how the last rating went, and how many hold each grade. */
export type StarSystem = {
  planStarMap: AdvisorLists<'planUpStar' | 'planFallStar'> | null
  priorPeriodMap: AdvisorLists<'upStar' | 'keepStar' | 'fallStar'> | null
  starGroupMap: Figures<(typeof starCounts)[number]> | null
}

type AdvisorListsReply = Record<string, Figure | Reply<keyof StarAdvisor>[]>
function readLists<Name extends string>(reply: AdvisorListsReply | null | undefined, names: readonly Name[]) {
  if (!reply) return null
  const entries = names.flatMap((name) => {
    const rows = reply[name]
    const advisors = (Array.isArray(rows) ? rows : []).map((row) => ({
      ...readTexts(row, starTexts),
      ...readFigures(row, starFigures),
    }))
    return [
      [name, advisors],
      [`${name}Num`, readFigure(reply[`${name}Num`] as Figure)],
    ]
  })
  return Object.fromEntries(entries) as AdvisorLists<Name>
}

export async function requestAdviserStarSystem(params: { loginType: LoginType }): Promise<StarSystem | null> {
  const data = await requestData<{
    planStarMap?: AdvisorListsReply | null
    priorPeriodMap?: AdvisorListsReply | null
    starGroupMap?: Reply<(typeof starCounts)[number]> | null
  }>('/star/starSystem', params)
  return (
    data && {
      planStarMap: readLists(data.planStarMap, ['planUpStar', 'planFallStar']),
      priorPeriodMap: readLists(data.priorPeriodMap, ['upStar', 'keepStar', 'fallStar']),
      starGroupMap: data.starGroupMap ? readFigures(data.starGroupMap, starCounts) : null,
    }
  )
}
export const useQueryAdviserStarSystem = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdviserStarSystem, [params], () => requestAdviserStarSystem(params))
