import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { count, figure, list, optional, record, requestData, text } from './requestData'

// The report on an advisor's last week, page by page. Amounts are in yuan, rates are fractions, and a figure that the
// servers don't know is null.

/** The sales of a day, week, month or year. */
const readSales = record({ dataDate: text, allAmount: count })
export type DatedAmount = ReturnType<typeof readSales>

/** The advisor whose report it is. */
const readCover = record({
  shopmngName: text,
  shopmngHeadPic: text,
  shopmngUnitName: text,
  shopmngAreaName: text,
  shopmngTeamName: text,
  /** The first day of the week ("2030-05-06"). */
  beginTime: text,
  endTime: text,
})
export type ProdCapacityIndex = ReturnType<typeof readCover>

export const requestProdCapacityIndex = async () =>
  readCover(await requestData('/wd/prodCapacityReport/queryProdCapacityIndex'))
export const useQueryProdCapacityIndex = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.ProdCapacityIndex, userId], queryFn: requestProdCapacityIndex })

const readSummary = record({
  /** The week in one word. */
  tagWeek: text,
  /** A sentence about the week. */
  tagWeekDetail: text,
  allAmountWeek: figure,
  /** The share of colleagues who sold less. */
  allAmountWeekRankRate: figure,
  yeJiList: list(readSales),
})
export type WeeklySummary = ReturnType<typeof readSummary>

export const requestWeeklySummary = async () => readSummary(await requestData('/wd/prodCapacityReport/weeklySummary'))
export const useQueryWeeklySummary = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.WeeklySummary, userId], queryFn: requestWeeklySummary })

const readConversion = record({
  investUserAllRate: figure,
  investUserAllRateWeekNetInc: figure,
  registerUserWeek: figure,
  newInvestUserWeek: figure,
  registerUserAll: figure,
  certifyUserAll: figure,
  investUserAll: figure,
  registerUserAllRate: figure,
  certifyUserAllRate: figure,
  investUserAllRateByFunnel: figure,
})

/** The friends who came, bought and stayed. Members that end in WeekNetInc are the week's change of a figure. */
const readOperation = record({
  retentionRate: record({
    fhuoInStUserAllRate: figure,
    fhuoInStUserAllRateWeekNetInc: figure,
    fhuoStockUserWeekNetInc: figure,
    fhuoRedeemUserAllWeekNetInc: figure,
  }),
  // The funnel begins with all who registered, and not every server says so.
  friendConversionRate: (sent: object | null) => readConversion(sent && { registerUserAllRate: 1, ...sent }),
  tradingFriends: record({
    xdInvestUserWeek: figure,
    xdInvestOrderWeek: figure,
    investUserWeek: figure,
    investUserWeekRate: figure,
  }),
})
export type CustomerOperation = ReturnType<typeof readOperation>

export const requestCustomerOperation = async () =>
  readOperation(await requestData('/wd/prodCapacityReport/getCustomerOperation'))
export const useQueryCustomerOperation = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.CustomerOperation, userId], queryFn: requestCustomerOperation })

const readFriend = record({ headImg: text, familyName: text, userRankAmount: figure })
export type RankedFriend = ReturnType<typeof readFriend>

/** The best friends first. */
const readFriends = record({
  /** By their purchases of the week. */
  jyzbList: list(readFriend),
  /** By their holdings. */
  gmzbList: list(readFriend),
})
export type ListOfFriends = ReturnType<typeof readFriends>

export const requestListOfFriends = async () => readFriends(await requestData('/wd/prodCapacityReport/listOfFriends'))
export const useQueryListOfFriends = (userId: string, enabled: boolean) =>
  useQuery({ queryKey: [QueryKeys.ListOfFriends, userId], queryFn: requestListOfFriends, enabled })

/** The advisor's place in the institution, and the colleagues just above and below. */
const readRank = record({
  shopmngRank: figure,
  allAmount: figure,
  previousShopmngName: text,
  previousShopmngRank: figure,
  previousAllAmount: figure,
  previousAllAmountGap: figure,
  nextShopmngName: text,
  nextShopmngRank: figure,
  nextAllAmount: figure,
})
export type CapacityRankData = ReturnType<typeof readRank>

const readPerformance = record({ yeJiList: list(readSales), rankFlag: Boolean, rankMap: optional(readRank) })
export type PerformanceList = { yeJiList: DatedAmount[]; rankMap: CapacityRankData | null }

/** `dataDimension`: "1" by week, "2" by month, "3" by year. `staleTime`: how long the answer holds, in milliseconds. */
export type PerformanceListParams = { staleTime: number; dataDimension: string; userId: string }

export async function requestPerformanceList(params: PerformanceListParams): Promise<PerformanceList> {
  const path = '/wd/prodCapacityReport/queryPerformanceList'
  const { yeJiList, rankFlag, rankMap } = readPerformance(await requestData(path, params))
  return { yeJiList, rankMap: rankFlag ? rankMap : null }
}
export const useQueryPerformanceList = (params: PerformanceListParams) =>
  useQuery({
    queryKey: [QueryKeys.QueryPerformanceList, params],
    queryFn: () => requestPerformanceList(params),
    staleTime: params.staleTime,
  })

/** Purchases and redemptions: in all, money-market funds (huo), other public funds (fhuo), private funds (sm). */
const readTrade = record({
  allInvestAmountWeek: figure,
  huoInvestAmountWeek: figure,
  fhuoInvestAmountWeek: figure,
  smInvestAmountWeek: figure,
  allRedeemAmountWeek: figure,
  huoRedeemAmountWeek: figure,
  fhuoRedeemAmountWeek: figure,
  smRedeemAmountWeek: figure,
})
export type WeekTrade = ReturnType<typeof readTrade>

export const requestWeekTrade = async () => readTrade(await requestData('/wd/prodCapacityReport/queryWeekTrade'))
export const useQueryWeekTrade = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.WeekTrade, userId], queryFn: requestWeekTrade })

/** Friends' holdings and earnings, and the friends whom private funds could interest (again). */
const readScale = record({
  allStockAmount: figure,
  huoStockAmount: figure,
  fhuoStockAmount: figure,
  smStockAmount: figure,
  fhuoIncomeWeekNetInc: figure,
  fhuoIncome: figure,
  fhuoIncomeUserPositive: figure,
  fhuoIncomeUserNegative: figure,
  smClearInvsetUser: figure,
  smClearInvsetAmount: figure,
  smPotentialUser: figure,
  smPotentialAmount: figure,
})
export type ManagementScaleInfo = ReturnType<typeof readScale>

export const requestManagementScaleInfo = async () =>
  readScale(await requestData('/wd/prodCapacityReport/queryManagementScaleInfo'))
export const useQueryManagementScaleInfo = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.ManagementScaleInfo, userId], queryFn: requestManagementScaleInfo })
