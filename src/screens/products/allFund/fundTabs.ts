import type { FundListItem } from '@/core/requests/productLists'
import { toFixedDecimals } from '@/platform/formatters'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'

/** `fundType` is the code sent to the server, empty for all types. */
export type FundTab = { key: string; title: string; fundType: string }
export const FUND_TABS: FundTab[] = [
  { key: 'hot-sale', title: '热销基金', fundType: '' },
  { key: 'all', title: '全部', fundType: '' },
  { key: 'bond', title: '债券型', fundType: '3' },
  { key: 'mixed', title: '混合型', fundType: '2' },
  { key: 'stock', title: '股票型', fundType: '1' },
  { key: 'currency', title: '货币型', fundType: '4' },
]

/** Money-market funds show their income and yield, and aren't sorted by a period. */
export const isMoneyTab = ({ key }: FundTab) => key === 'currency'

/** The periods by which lists are sorted. The server knows them by their index. */
export const ORDERTYPE_TEXTS = [
  { title: '今年来', field: 'currYearGrowthRate' },
  { title: '日涨幅', field: 'nvDailyGrowthRate' },
  { title: '近一月', field: 'oneMothGrowthRate' },
  { title: '近三月', field: 'threeMonthGrowthRate' },
  { title: '近半年', field: 'sixMonthGrowthRate' },
  { title: '近一年', field: 'oneYearGrowthRate' },
  { title: '近两年', field: 'twoYearGrowthRate' },
  { title: '近三年', field: 'threeYearGrowthRate' },
] as const
export const LAST_THREE_MONTHS = 3

/**
 * The two figures of a row. Money-market funds show their income and yield, but in the tab of all funds they show a
 * price and the growth of three months.
 */
export function fundFigures(fund: FundListItem, tab: FundTab, orderType: number) {
  const isMoney = Number(fund.fundType) === 4
  if (isMoney && tab.key !== 'all') return figures(fund.netValue, fund.sevenDaysAnnualizeReturn, 4)
  if (isMoney) return figures(fund.unitNv, fund.threeMonthGrowthRate)
  const { field } = ORDERTYPE_TEXTS[orderType] ?? ORDERTYPE_TEXTS[LAST_THREE_MONTHS]
  return figures(fund.unitNv, fund[field] ?? 0)
}

const figures = (value: number | null, rate: number | null, decimals?: number) => ({
  value: toFixedDecimals(value, 4),
  rate: getPercentWithSymbol(rate, decimals),
  color: getColorByValue(rate),
})
