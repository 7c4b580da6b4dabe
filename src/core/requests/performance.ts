import { useInfiniteQuery } from '@tanstack/react-query'
import { getInfiniteQueryNextPage } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import {
  asSent,
  count,
  type Fields,
  figure,
  optional,
  paged,
  record,
  requestData,
  requestRecord,
  text,
} from './requestData'

/** Service fees in yuan. */
const readCommissions = record({
  /** Last month's, whatever its name says. */
  curMonthCommission: figure,
  curYearCommission: figure,
  /** All so far. */
  leijiCommission: figure,
})
export type CommissionTotal = ReturnType<typeof readCommissions>

const requestCommissionTotal = async () =>
  optional(readCommissions)(await requestData('/wd/achievements/commissionTotal'))

/** Friends' new investments of this year, in yuan. */
const readYear = record({
  sumYearTotalArchive: figure,
  publicHjInvestAmount: figure,
  publicFhjInvestAmount: figure,
  privateInvestAmount: figure,
})
export type YearAchievement = ReturnType<typeof readYear>

export const requestCurYearAchievement = async () =>
  optional(readYear)(await requestData('/wd/achievements/curYearAchievement'))

/** Friends' holdings, in yuan. */
const readStock = record({
  // Portfolios
  cvPhZhStockAmount: figure,
  cvQgZhStockAmount: figure,
  cvGgZhStockAmount: figure,
  cvWjZhStockAmount: figure,
  cvJqZhStockAmount: figure,
  ozwbStockAmount: figure,
  ozqyStockAmount: figure,
  ozzsStockAmount: figure,
  dkYfZhStockAmount: figure,
  dkAxZhStockAmount: figure,
  dkjyStockAmount: figure,
  hqwSixStockAmount: figure,
  hqwSevenStockAmount: figure,
  hqwEightStockAmount: figure,
  hqwNineStockAmount: figure,
  pqqqStockAmount: figure,
  qzStockAmount: figure,
  /** Money-market funds. */
  hjStockAmount: figure,
  /** Other public funds. */
  fhjStockAmount: figure,
  // Private funds; "clear" are those of the last 45 days.
  investAmountM: figure,
  investAmountS: figure,
  investAmountHY: figure,
  investAmountY: figure,
  clearInvestUserNum: figure,
  clearInvestAmount: figure,
  clearUserNum: figure,
  cleartAmount: figure,
  clearInvestUserRate: asSent,
  clearInvestAmountRate: asSent,
  smPerformance: record({ totalStockAmount: figure, totalHistoryAccumulativeClient: figure, totalStockClient: figure }),
})
export type StockInfo = ReturnType<typeof readStock>

export const requestStockInfo = async () => optional(readStock)(await requestData('/wd/achievements/stockInfo'))

/** Friends' investments in each series of portfolios, in yuan. */
const toGroupInvest = (reply: Fields) => ({
  cvLastMonthAmount: count(reply.CVXL_LAST_MONTH_INVEST_AMOUNT),
  dkLastMonthAmount: count(reply.DKXL_LAST_MONTH_INVEST_AMOUNT),
  cvYearAmount: count(reply.CVXL_YEAR_INVEST_AMOUNT),
  ozxlYearInvestAmount: count(reply.OZXL_YEAR_INVEST_AMOUNT),
  dkYearAmount: count(reply.DKXL_YEAR_INVEST_AMOUNT),
  hqwxlYearInvestAmount: count(reply.HQWXL_YEAR_INVEST_AMOUNT),
  pqxlYearInvestAmount: count(reply.PQXL_YEAR_INVEST_AMOUNT),
  cvMonthInvestAmount: count(reply.CVXL_MONTH_INVEST_AMOUNT),
  ozMonthInvestAmount: count(reply.OZXL_MONTH_INVEST_AMOUNT),
  dkMonthInvestAmount: count(reply.DKXL_MONTH_INVEST_AMOUNT),
  hqwMonthInvestAmount: count(reply.HQWXL_MONTH_INVEST_AMOUNT),
  pqxlMonthInvestAmount: count(reply.PQXL_MONTH_INVEST_AMOUNT),
  qzxlMonthInvestAmount: count(reply.QZXL_MONTH_INVEST_AMOUNT),
  qzxlYearInvestAmount: count(reply.QZXL_YEAR_INVEST_AMOUNT),
})
export type GroupInvest = ReturnType<typeof toGroupInvest>

const requestGroupInvest = async () => toGroupInvest(await requestRecord('/wd/achievements/manager/investAmount'))

export type OnlinestoreGeneral = {
  commission: CommissionTotal | null
  yearAchieve: YearAchievement | null
  stockInfo: StockInfo | null
  groupInvest: GroupInvest
}

/** An advisor's performance at a glance. */
export async function requestOnlinestoreGeneral(): Promise<OnlinestoreGeneral> {
  const [commission, yearAchieve, stockInfo, groupInvest] = await Promise.all([
    requestCommissionTotal(),
    requestCurYearAchievement(),
    requestStockInfo(),
    requestGroupInvest(),
  ])
  return { commission, yearAchieve, stockInfo, groupInvest }
}

/** Friends' new investments of a month, in yuan. */
const readMonth = record({
  /** "2030-05" */
  dataMonth: text,
  sumMonthArchive: figure,
  publicFhjInvestAmount: figure,
  publicHjInvestAmount: figure,
  privateInvestAmount: figure,
})
export type MonthAchievementRow = ReturnType<typeof readMonth>
type PageQuery = { page: string; rows: string }

export const requestMonthAchievement = async (params: PageQuery) =>
  paged(readMonth)(await requestData('/wd/achievements/monthAchievement', params))

export const useInfiniteQueryAchievements = () =>
  useInfiniteQuery({
    queryKey: [QueryKeys.MonthAchievement],
    queryFn: ({ pageParam }) => requestMonthAchievement({ page: pageParam, rows: '10' }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
  })

/** Friends' investments of a month in each series and each portfolio, in yuan. */
const toInvestAmounts = (reply: Fields) => ({
  /** "2030-05" */
  date: text(reply.DATA_DATE),
  cvMonthlytotalInvest: count(reply.CVXL_MONTH_INVEST_AMOUNT),
  cvphInvest: count(reply.CV_MONTH_INVEST_AMOUNT),
  cvqgInvest: count(reply.CVQG_MONTH_INVEST_AMOUNT),
  cvggInvest: count(reply.CVGG_MONTH_INVEST_AMOUNT),
  cvwjInvest: count(reply.CVWJ_MONTH_INVEST_AMOUNT),
  cvjqInvest: count(reply.CVJQ_MONTH_INVEST_AMOUNT),
  dkMonthlytotalInvest: count(reply.DKXL_MONTH_INVEST_AMOUNT),
  dkInvest: count(reply.DKYF_MONTH_INVEST_AMOUNT),
  dkaxInvest: count(reply.DKAX_MONTH_INVEST_AMOUNT),
  dkjyInvest: count(reply.DKJY_MONTH_INVEST_AMOUNT),
  hqwxlMonthInvestAmount: count(reply.HQWXL_MONTH_INVEST_AMOUNT),
  hqwSixMonthInvestAmount: count(reply.HQW_SIX_MONTH_INVEST_AMOUNT),
  hqwSevenMonthInvestAmount: count(reply.HQW_SEVEN_MONTH_INVEST_AMOUNT),
  hqwEightMonthInvestAmount: count(reply.HQW_EIGHT_MONTH_INVEST_AMOUNT),
  hqwNineFhjMonthInvestAmount: count(reply.HQW_NINE_FHJ_MONTH_INVEST_AMOUNT),
  ozxlMonthInvestAmount: count(reply.OZXL_MONTH_INVEST_AMOUNT),
  ozwbMonthInvestAmount: count(reply.OZWB_MONTH_INVEST_AMOUNT),
  ozqyMonthInvestAmount: count(reply.OZQY_MONTH_INVEST_AMOUNT),
  ozzsMonthInvestAmount: count(reply.OZZS_MONTH_INVEST_AMOUNT),
  pqxlMonthInvestAmount: count(reply.PQXL_MONTH_INVEST_AMOUNT),
  pqqqMonthInvestAmount: count(reply.PQQQ_MONTH_INVEST_AMOUNT),
  qzxlMonthInvestAmount: count(reply.QZXL_MONTH_INVEST_AMOUNT),
  qzMonthInvestAmount: count(reply.QZ_MONTH_INVEST_AMOUNT),
})
export type InvestAmountRow = ReturnType<typeof toInvestAmounts>

export const requestInvestmentList = async (params: PageQuery) =>
  paged(toInvestAmounts)(await requestRecord('/wd/achievements/investAmountList', params))
