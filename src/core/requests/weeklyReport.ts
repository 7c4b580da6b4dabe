import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

// The report on an advisor's last week, page by page. Amounts are in yuan, rates are fractions, and a figure that the
// servers don't know is null.

/** What was sold on a day, or in a week, month or year. */
export type DatedAmount = { dataDate: string; allAmount: number }
type DatedAmountReply = { dataDate?: string | null; allAmount?: Figure }

const readAmounts = (rows: DatedAmountReply[] | null | undefined): DatedAmount[] =>
  (rows ?? []).map(({ dataDate, allAmount }) => ({ dataDate: dataDate ?? '', allAmount: readFigure(allAmount) ?? 0 }))

const coverTexts = [
  'shopmngName',
  'shopmngHeadPic',
  'shopmngUnitName',
  'shopmngAreaName',
  'shopmngTeamName',
  'beginTime',
  'endTime',
] as const
/** Whose report it is, and for which days ("2030-05-06"). */
export type ProdCapacityIndex = Texts<(typeof coverTexts)[number]>

export async function requestProdCapacityIndex(): Promise<ProdCapacityIndex> {
  const data = await requestData<Reply<keyof ProdCapacityIndex>>('/wd/prodCapacityReport/queryProdCapacityIndex')
  return readTexts(data ?? {}, coverTexts)
}
export const useQueryProdCapacityIndex = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.ProdCapacityIndex, userId], queryFn: requestProdCapacityIndex })

export type WeeklySummary = {
  /** The week in one word, and a sentence about it. */
  tagWeek: string
  tagWeekDetail: string
  allAmountWeek: number | null
  /** The share of colleagues who sold less. */
  allAmountWeekRankRate: number | null
  yeJiList: DatedAmount[]
}
type WeeklySummaryReply = Reply<'allAmountWeek' | 'allAmountWeekRankRate'> & {
  tagWeek?: string | null
  tagWeekDetail?: string | null
  yeJiList?: DatedAmountReply[] | null
}

export async function requestWeeklySummary(): Promise<WeeklySummary> {
  const data = (await requestData<WeeklySummaryReply>('/wd/prodCapacityReport/weeklySummary')) ?? {}
  return {
    ...readTexts(data, ['tagWeek', 'tagWeekDetail']),
    ...readFigures(data, ['allAmountWeek', 'allAmountWeekRankRate']),
    yeJiList: readAmounts(data.yeJiList),
  }
}
export const useQueryWeeklySummary = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.WeeklySummary, userId], queryFn: requestWeeklySummary })

// What ends in WeekNetInc says how much the figure has changed in the week.
const retentionFigures = [
  'fhuoInStUserAllRate',
  'fhuoInStUserAllRateWeekNetInc',
  'fhuoStockUserWeekNetInc',
  'fhuoRedeemUserAllWeekNetInc',
] as const
const conversionFigures = [
  'investUserAllRate',
  'investUserAllRateWeekNetInc',
  'registerUserWeek',
  'newInvestUserWeek',
  'registerUserAll',
  'certifyUserAll',
  'investUserAll',
  'registerUserAllRate',
  'certifyUserAllRate',
  'investUserAllRateByFunnel',
] as const
const tradingFigures = ['xdInvestUserWeek', 'xdInvestOrderWeek', 'investUserWeek', 'investUserWeekRate'] as const

/** How friends came, bought and stayed. */
export type CustomerOperation = {
  retentionRate: Figures<(typeof retentionFigures)[number]>
  friendConversionRate: Figures<(typeof conversionFigures)[number]>
  tradingFriends: Figures<(typeof tradingFigures)[number]>
}
type CustomerOperationReply = {
  [Part in keyof CustomerOperation]?: Reply<keyof CustomerOperation[Part] & string> | null
}

export async function requestCustomerOperation(): Promise<CustomerOperation> {
  const data = await requestData<CustomerOperationReply>('/wd/prodCapacityReport/getCustomerOperation')
  const conversion = data?.friendConversionRate
  return {
    retentionRate: readFigures(data?.retentionRate ?? {}, retentionFigures),
    // The funnel begins with all who registered, and not every server says so.
    friendConversionRate: readFigures(conversion ? { registerUserAllRate: 1, ...conversion } : {}, conversionFigures),
    tradingFriends: readFigures(data?.tradingFriends ?? {}, tradingFigures),
  }
}
export const useQueryCustomerOperation = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.CustomerOperation, userId], queryFn: requestCustomerOperation })

export type RankedFriend = { headImg: string; familyName: string; userRankAmount: number | null }
/** The best friends first: by what they bought in the week, and by what they hold. */
export type ListOfFriends = { jyzbList: RankedFriend[]; gmzbList: RankedFriend[] }
type RankedFriendReply = Reply<keyof RankedFriend>

export async function requestListOfFriends(): Promise<ListOfFriends> {
  const data = await requestData<{ [List in keyof ListOfFriends]?: RankedFriendReply[] | null }>(
    '/wd/prodCapacityReport/listOfFriends',
  )
  const read = (rows: RankedFriendReply[] | null | undefined) =>
    (rows ?? []).map((row) => ({
      ...readTexts(row, ['headImg', 'familyName']),
      userRankAmount: readFigure(row.userRankAmount),
    }))
  return { jyzbList: read(data?.jyzbList), gmzbList: read(data?.gmzbList) }
}
export const useQueryListOfFriends = (userId: string, enabled: boolean) =>
  useQuery({ queryKey: [QueryKeys.ListOfFriends, userId], queryFn: requestListOfFriends, enabled })

const rankFigures = [
  'shopmngRank',
  'allAmount',
  'previousShopmngRank',
  'previousAllAmount',
  'previousAllAmountGap',
  'nextShopmngRank',
  'nextAllAmount',
] as const
/** The advisor's place in the institution, and who stand just above and below. */
export type CapacityRankData = Figures<(typeof rankFigures)[number]> & Texts<'previousShopmngName' | 'nextShopmngName'>

export type PerformanceList = { yeJiList: DatedAmount[]; rankMap: CapacityRankData | null }
type PerformanceListReply = {
  yeJiList?: DatedAmountReply[] | null
  rankFlag?: unknown
  rankMap?: Reply<keyof CapacityRankData> | null
}

/** `dataDimension`: "1" by week, "2" by month, "3" by year. `staleTime`: how long the answer holds, in milliseconds. */
export type PerformanceListParams = { staleTime: number; dataDimension: string; userId: string }

export async function requestPerformanceList(params: PerformanceListParams): Promise<PerformanceList> {
  const data = await requestData<PerformanceListReply>('/wd/prodCapacityReport/queryPerformanceList', params)
  const rank = data?.rankFlag ? data.rankMap : null
  return {
    yeJiList: readAmounts(data?.yeJiList),
    rankMap: rank
      ? { ...readFigures(rank, rankFigures), ...readTexts(rank, ['previousShopmngName', 'nextShopmngName']) }
      : null,
  }
}
export const useQueryPerformanceList = (params: PerformanceListParams) =>
  useQuery({
    queryKey: [QueryKeys.QueryPerformanceList, params],
    queryFn: () => requestPerformanceList(params),
    staleTime: params.staleTime,
  })

const tradeFigures = [
  'allInvestAmountWeek',
  'huoInvestAmountWeek',
  'fhuoInvestAmountWeek',
  'smInvestAmountWeek',
  'allRedeemAmountWeek',
  'huoRedeemAmountWeek',
  'fhuoRedeemAmountWeek',
  'smRedeemAmountWeek',
] as const
/** Bought and redeemed: in all, money-market funds (huo), other public funds (fhuo), private funds (sm). */
export type WeekTrade = Figures<(typeof tradeFigures)[number]>

export const requestWeekTrade = async (): Promise<WeekTrade> =>
  readFigures((await requestData<Reply<keyof WeekTrade>>('/wd/prodCapacityReport/queryWeekTrade')) ?? {}, tradeFigures)
export const useQueryWeekTrade = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.WeekTrade, userId], queryFn: requestWeekTrade })

const scaleFigures = [
  'allStockAmount',
  'huoStockAmount',
  'fhuoStockAmount',
  'smStockAmount',
  'fhuoIncomeWeekNetInc',
  'fhuoIncome',
  'fhuoIncomeUserPositive',
  'fhuoIncomeUserNegative',
  'smClearInvsetUser',
  'smClearInvsetAmount',
  'smPotentialUser',
  'smPotentialAmount',
] as const
/** What friends hold and have earned, and whom private funds could interest (again). */
export type ManagementScaleInfo = Figures<(typeof scaleFigures)[number]>

export async function requestManagementScaleInfo(): Promise<ManagementScaleInfo> {
  const path = '/wd/prodCapacityReport/queryManagementScaleInfo'
  return readFigures((await requestData<Reply<keyof ManagementScaleInfo>>(path)) ?? {}, scaleFigures)
}
export const useQueryManagementScaleInfo = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.ManagementScaleInfo, userId], queryFn: requestManagementScaleInfo })
