import { useInfiniteQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { getInfiniteQueryNextPage, type PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Page, type Reply, readFigures, requestData, requestRecord, toPage } from './requestData'

const commissions = ['curMonthCommission', 'curYearCommission', 'leijiCommission'] as const
/** Service fees in yuan: last month's, this year's and all. */
export type CommissionTotal = Figures<(typeof commissions)[number]>

const achievements = [
  'sumYearTotalArchive',
  'publicHjInvestAmount',
  'publicFhjInvestAmount',
  'privateInvestAmount',
] as const
/** What friends newly invested this year, in yuan. */
export type YearAchievement = Figures<(typeof achievements)[number]>

const stocks = [
  'cvPhZhStockAmount',
  'cvQgZhStockAmount',
  'cvGgZhStockAmount',
  'cvWjZhStockAmount',
  'cvJqZhStockAmount',
  'ozwbStockAmount',
  'ozqyStockAmount',
  'ozzsStockAmount',
  'dkYfZhStockAmount',
  'dkAxZhStockAmount',
  'dkjyStockAmount',
  'hqwSixStockAmount',
  'hqwSevenStockAmount',
  'hqwEightStockAmount',
  'hqwNineStockAmount',
  'pqqqStockAmount',
  'qzStockAmount',
  'hjStockAmount',
  'fhjStockAmount',
  'investAmountM',
  'investAmountS',
  'investAmountHY',
  'investAmountY',
  'clearInvestUserNum',
  'clearInvestAmount',
  'clearUserNum',
  'cleartAmount',
] as const
const privateStocks = ['totalStockAmount', 'totalHistoryAccumulativeClient', 'totalStockClient'] as const

/**
 * What friends hold, in yuan: each portfolio, money-market and other funds, then the figures of private funds, of which
 * "clear" are those of the last 45 days.
 */
export type StockInfo = Figures<(typeof stocks)[number]> & {
  smPerformance: Figures<(typeof privateStocks)[number]>
  /** Shown as they are sent. */
  clearInvestUserRate: Figure
  clearInvestAmountRate: Figure
}

async function requestCommissionTotal(): Promise<CommissionTotal | null> {
  const data = await requestData<Reply<keyof CommissionTotal>>('/wd/achievements/commissionTotal')
  return data && readFigures(data, commissions)
}

export async function requestCurYearAchievement(): Promise<YearAchievement | null> {
  const data = await requestData<Reply<keyof YearAchievement>>('/wd/achievements/curYearAchievement')
  return data && readFigures(data, achievements)
}

export async function requestStockInfo(): Promise<StockInfo | null> {
  type Sent = Reply<Exclude<keyof StockInfo, 'smPerformance'>> & {
    smPerformance?: Reply<(typeof privateStocks)[number]> | null
  }
  const data = await requestData<Sent>('/wd/achievements/stockInfo')
  return (
    data && {
      ...readFigures(data, stocks),
      smPerformance: readFigures(data.smPerformance ?? {}, privateStocks),
      clearInvestUserRate: data.clearInvestUserRate,
      clearInvestAmountRate: data.clearInvestAmountRate,
    }
  )
}

const seriesFields = {
  cvLastMonthAmount: 'CVXL_LAST_MONTH_INVEST_AMOUNT',
  dkLastMonthAmount: 'DKXL_LAST_MONTH_INVEST_AMOUNT',
  cvYearAmount: 'CVXL_YEAR_INVEST_AMOUNT',
  ozxlYearInvestAmount: 'OZXL_YEAR_INVEST_AMOUNT',
  dkYearAmount: 'DKXL_YEAR_INVEST_AMOUNT',
  hqwxlYearInvestAmount: 'HQWXL_YEAR_INVEST_AMOUNT',
  pqxlYearInvestAmount: 'PQXL_YEAR_INVEST_AMOUNT',
  cvMonthInvestAmount: 'CVXL_MONTH_INVEST_AMOUNT',
  ozMonthInvestAmount: 'OZXL_MONTH_INVEST_AMOUNT',
  dkMonthInvestAmount: 'DKXL_MONTH_INVEST_AMOUNT',
  hqwMonthInvestAmount: 'HQWXL_MONTH_INVEST_AMOUNT',
  pqxlMonthInvestAmount: 'PQXL_MONTH_INVEST_AMOUNT',
  qzxlMonthInvestAmount: 'QZXL_MONTH_INVEST_AMOUNT',
  qzxlYearInvestAmount: 'QZXL_YEAR_INVEST_AMOUNT',
} as const

/** What friends put into each series of portfolios, in yuan; 0 where the server says nothing. */
export type GroupInvest = Record<keyof typeof seriesFields, number>

async function requestGroupInvest(): Promise<GroupInvest> {
  return readFields(await requestRecord<FieldsReply>('/wd/achievements/manager/investAmount'), seriesFields)
}

type FieldsReply = Record<string, Figure>

/** Amounts under names of the app's own; 0 where the server says nothing. */
function readFields<Name extends string>(reply: FieldsReply, fields: Record<Name, string>): Record<Name, number> {
  const amounts = Object.entries<string>(fields).map(([name, field]) => [name, readFigure(reply[field]) ?? 0])
  return Object.fromEntries(amounts) as Record<Name, number>
}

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

const monthAmounts = [
  'sumMonthArchive',
  'publicFhjInvestAmount',
  'publicHjInvestAmount',
  'privateInvestAmount',
] as const
/** What friends newly invested in a month ("2030-05"), in yuan. */
export type MonthAchievementRow = Figures<(typeof monthAmounts)[number]> & { dataMonth: string }
type PageQuery = { page: string; rows: string }

export async function requestMonthAchievement(params: PageQuery): Promise<Page<MonthAchievementRow>> {
  type Row = Reply<keyof MonthAchievementRow>
  const data = await requestData<PagedRows<Row>>('/wd/achievements/monthAchievement', params)
  return toPage(data, (row) => ({ dataMonth: String(row.dataMonth ?? ''), ...readFigures(row, monthAmounts) }))
}

export const useInfiniteQueryAchievements = () =>
  useInfiniteQuery({
    queryKey: [QueryKeys.MonthAchievement],
    queryFn: ({ pageParam }) => requestMonthAchievement({ page: pageParam, rows: '10' }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
  })

const investFields = {
  cvMonthlytotalInvest: 'CVXL_MONTH_INVEST_AMOUNT',
  cvphInvest: 'CV_MONTH_INVEST_AMOUNT',
  cvqgInvest: 'CVQG_MONTH_INVEST_AMOUNT',
  cvggInvest: 'CVGG_MONTH_INVEST_AMOUNT',
  cvwjInvest: 'CVWJ_MONTH_INVEST_AMOUNT',
  cvjqInvest: 'CVJQ_MONTH_INVEST_AMOUNT',
  dkMonthlytotalInvest: 'DKXL_MONTH_INVEST_AMOUNT',
  dkInvest: 'DKYF_MONTH_INVEST_AMOUNT',
  dkaxInvest: 'DKAX_MONTH_INVEST_AMOUNT',
  dkjyInvest: 'DKJY_MONTH_INVEST_AMOUNT',
  hqwxlMonthInvestAmount: 'HQWXL_MONTH_INVEST_AMOUNT',
  hqwSixMonthInvestAmount: 'HQW_SIX_MONTH_INVEST_AMOUNT',
  hqwSevenMonthInvestAmount: 'HQW_SEVEN_MONTH_INVEST_AMOUNT',
  hqwEightMonthInvestAmount: 'HQW_EIGHT_MONTH_INVEST_AMOUNT',
  hqwNineFhjMonthInvestAmount: 'HQW_NINE_FHJ_MONTH_INVEST_AMOUNT',
  ozxlMonthInvestAmount: 'OZXL_MONTH_INVEST_AMOUNT',
  ozwbMonthInvestAmount: 'OZWB_MONTH_INVEST_AMOUNT',
  ozqyMonthInvestAmount: 'OZQY_MONTH_INVEST_AMOUNT',
  ozzsMonthInvestAmount: 'OZZS_MONTH_INVEST_AMOUNT',
  pqxlMonthInvestAmount: 'PQXL_MONTH_INVEST_AMOUNT',
  pqqqMonthInvestAmount: 'PQQQ_MONTH_INVEST_AMOUNT',
  qzxlMonthInvestAmount: 'QZXL_MONTH_INVEST_AMOUNT',
  qzMonthInvestAmount: 'QZ_MONTH_INVEST_AMOUNT',
} as const
/** What friends put into each series and each portfolio in a month ("2030-05"), in yuan. */
export type InvestAmountRow = Record<keyof typeof investFields, number> & { date: string }

export async function requestInvestmentList(params: PageQuery): Promise<Page<InvestAmountRow>> {
  const data = await requestRecord<PagedRows<FieldsReply>>('/wd/achievements/investAmountList', params)
  return toPage(data, (row) => ({ date: String(row.DATA_DATE ?? ''), ...readFields(row, investFields) }))
}
