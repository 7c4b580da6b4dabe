/*
 * Turns funds into list rows and sorts funds by return. Both take their periods from the same
 * codes, so a column and the order by it agree. Where a fund has no growth for a period, the row
 * shows null and sorting puts the fund last.
 */
import { daysAgo } from './days'
import { funds, growth, netValue, type Product, sevenDayYield } from './products'
import { dice } from './random'

/** The fields of public funds in lists. */

const percent = (fraction: number | null) => (fraction === null ? null : Number((fraction * 100).toFixed(2)))
/**
 * Adding 1 makes the count reach back to the last day of the old year: 1 on January 1, 32 on
 * February 1.
 */
const sinceNewYear = () => daysAgo(0).diff(daysAgo(0).startOf('year'), 'day') + 1

/** The number of days for each code by which lists are sorted. */
const periodDays = (orderType: string | undefined) =>
  ({ '0': sinceNewYear(), '1': 1, '2': 30, '3': 91, '3M': 91, '4': 182, '5': 365, '6': 730, '7': 1095 })[
    orderType ?? ''
  ] ?? 91

export const listItem = (fund: Product) => {
  const growthOver = (orderType: string) => percent(growth(fund, periodDays(orderType)))
  const isMoney = fund.kind === 'money'
  return {
    fundCode: fund.code,
    fundName: fund.name,
    fundType: fund.type,
    fundTag: fund.sellingPoint,
    unitNv: netValue(fund).toFixed(4),
    netValue: isMoney ? ((sevenDayYield(fund) / 365) * 10_000).toFixed(4) : null,
    sevenDaysAnnualizeReturn: isMoney ? (sevenDayYield(fund) * 100).toFixed(4) : null,
    currYearGrowthRate: growthOver('0'),
    nvDailyGrowthRate: growthOver('1'),
    oneMothGrowthRate: growthOver('2'),
    threeMonthGrowthRate: growthOver('3'),
    sixMonthGrowthRate: growthOver('4'),
    oneYearGrowthRate: growthOver('5'),
    twoYearGrowthRate: growthOver('6'),
    threeYearGrowthRate: growthOver('7'),
    sinceStartGrowthRate: percent(growth(fund, fund.ageInDays)),
  }
}

/** Sorted by return over the period. Funds that are too young for it come last. */
export function sortFunds(list: readonly Product[], orderType: string | undefined): Product[] {
  const days = periodDays(orderType)
  // Computed once per fund rather than in each comparison. Two missing returns subtract to NaN,
  // which `sort` treats as equal, so such funds keep their order.
  const results = new Map(list.map((fund) => [fund, growth(fund, days) ?? Number.NEGATIVE_INFINITY]))
  return [...list].sort((a, b) => results.get(b)! - results.get(a)!)
}

const isHot = ({ code }: Product) => dice(`hot ${code}`).happens(0.35)
export const hotFunds = () => funds.filter(isHot)
