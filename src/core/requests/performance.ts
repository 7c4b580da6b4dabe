import { type Figure, readFigure } from '@/platform/money'
import { requestData } from './requestData'

/** Service fees in yuan: last month's, this year's and all. */
export type CommissionTotal = { curMonthCommission?: Figure; curYearCommission?: Figure; leijiCommission?: Figure }

/** What friends newly invested this year, in yuan. */
export type YearAchievement = {
  sumYearTotalArchive?: Figure
  publicHjInvestAmount?: Figure
  publicFhjInvestAmount?: Figure
  privateInvestAmount?: Figure
}

/** What friends hold, in yuan: each portfolio under a name of its own, and the figures of private funds. */
export type StockInfo = {
  hjStockAmount?: Figure
  fhjStockAmount?: Figure
  smPerformance?: {
    totalStockAmount?: Figure
    totalHistoryAccumulativeClient?: Figure
    totalStockClient?: Figure
  } | null
} & { [portfolio in PortfolioStock | PrivateFigure]?: Figure }

type PortfolioStock =
  | `${'cvPh' | 'cvQg' | 'cvGg' | 'cvWj' | 'cvJq' | 'dkYf' | 'dkAx'}ZhStockAmount`
  | `${'ozwb' | 'ozqy' | 'ozzs' | 'dkjy' | 'hqwSix' | 'hqwSeven' | 'hqwEight' | 'hqwNine' | 'pqqq' | 'qz'}StockAmount`
type PrivateFigure =
  | `investAmount${'M' | 'S' | 'HY' | 'Y'}`
  | `clearInvest${'User' | 'Amount'}Rate`
  | 'clearInvestUserNum'
  | 'clearInvestAmount'
  | 'clearUserNum'
  | 'cleartAmount'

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

/** What friends put into each series of portfolios, in yuan. */
export type SeriesInvestAmounts = Record<keyof typeof seriesFields, number>

export type OnlinestoreGeneral = {
  commission: CommissionTotal | null
  yearAchieve: YearAchievement | null
  stockInfo: StockInfo | null
  groupInvest: SeriesInvestAmounts
}

export async function requestOnlinestoreGeneral(): Promise<OnlinestoreGeneral> {
  const [commission, yearAchieve, stockInfo, invested] = await Promise.all([
    requestData<CommissionTotal>('/wd/achievements/commissionTotal'),
    requestData<YearAchievement>('/wd/achievements/curYearAchievement'),
    requestData<StockInfo>('/wd/achievements/stockInfo'),
    requestData<Record<string, Figure>>('/wd/achievements/manager/investAmount'),
  ])
  const amounts = Object.entries(seriesFields).map(([name, field]) => [name, readFigure(invested?.[field]) ?? 0])
  return { commission, yearAchieve, stockInfo, groupInvest: Object.fromEntries(amounts) as SeriesInvestAmounts }
}
