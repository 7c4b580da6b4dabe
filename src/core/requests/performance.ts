import { type Figure, readFigure } from '@/platform/money'
import { type Figures, type Reply, readFigures, requestData } from './requestData'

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
export type SeriesInvestAmounts = Record<keyof typeof seriesFields, number>

async function requestSeriesInvestAmounts(): Promise<SeriesInvestAmounts> {
  const data = await requestData<Record<string, Figure>>('/wd/achievements/manager/investAmount')
  const amounts = Object.entries(seriesFields).map(([name, field]) => [name, readFigure(data?.[field]) ?? 0])
  return Object.fromEntries(amounts) as SeriesInvestAmounts
}

export type OnlinestoreGeneral = {
  commission: CommissionTotal | null
  yearAchieve: YearAchievement | null
  stockInfo: StockInfo | null
  groupInvest: SeriesInvestAmounts
}

/** An advisor's performance at a glance. */
export async function requestOnlinestoreGeneral(): Promise<OnlinestoreGeneral> {
  const [commission, yearAchieve, stockInfo, groupInvest] = await Promise.all([
    requestCommissionTotal(),
    requestCurYearAchievement(),
    requestStockInfo(),
    requestSeriesInvestAmounts(),
  ])
  return { commission, yearAchieve, stockInfo, groupInvest }
}
