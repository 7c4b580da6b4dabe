import { daysAgo } from './days'
import { rankOf, type Tenure } from './fundManagers'
import { dividendsOf } from './fundPapers'
import { marketIndices } from './marketIndices'
import { growth, type NavPoint, navHistory, netValue, type Product } from './products'

/** The results of a fund, compared with its index. */

const index = (name: string, risk: number): Product => ({
  code: name,
  name,
  kind: 'portfolio',
  type: '6',
  risk,
  firm: '',
  manager: '',
  ageInDays: 3650,
  size: 0,
  sellingPoint: '',
})
const shares = index(marketIndices.largeCaps.name, 4)
const bonds = index('中证全债', 2)
const isOfBonds = ({ kind, type, risk }: Product) => type === '3' || (kind === 'portfolio' && risk <= 2)
const indexOf = (product: Product) => (isOfBonds(product) ? bonds : shares)
/** The rise of the share market within a year, as a fraction. */
export const riseOfShares = () => growth(shares, 365) ?? 0

/** The number of days for each code that the app sends. */
const chartPeriods: Record<string, number> = { '1': 30, '2': 91, '4': 182, '3': 365, '6': 1095, '7': 1826 }

/** The days on which the fund had a price, from old to new. Empty if the fund is younger than the period. */
export function chartDays(fund: Product, period: string | undefined): NavPoint[] {
  const days = chartPeriods[period ?? ''] ?? fund.ageInDays
  return days > fund.ageInDays ? [] : navHistory(fund, days).reverse()
}

/** The return on each of these days since the first one, as a fraction. */
export function courseOf(fund: Product, days: readonly NavPoint[]) {
  const since = (product: Product, day: NavPoint) =>
    Number((netValue(product, day.daysAgo) / netValue(product, days[0]!.daysAgo) - 1).toFixed(6))
  return {
    fund: days.map((day) => ({ subDate: day.date, increaseRate: since(fund, day) })),
    index: days.map((day) => ({ subRatio: since(indexOf(fund), day) })),
  }
}

const stages: [name: string, days: (fund: Product) => number][] = [
  ['近1周', () => 7],
  ['近1月', () => 30],
  ['近3月', () => 91],
  ['近6月', () => 182],
  ['今年以来', () => daysAgo(0).diff(daysAgo(0).startOf('year'), 'day') + 1],
  ['近1年', () => 365],
  ['近3年', () => 1095],
  ['近5年', () => 1826],
  ['成立以来', ({ ageInDays }) => ageInDays],
]

const percent = (fraction: number | null) => fraction && Number((fraction * 100).toFixed(2))

export function stagesOf(fund: Product) {
  return stages.map(([name, daysOf]) => {
    const from = daysOf(fund)
    const ratio = percent(growth(fund, from))
    const { rank, of } = rankOf(fund, { from } as Tenure)
    return {
      fundCycle: name,
      ratio,
      hsRatio: percent(growth(indexOf(fund), from)),
      fundRank: ratio === null || name === '成立以来' ? '' : `${rank}/${of}`,
    }
  })
}

/** The complete calendar years and the first and last year, the newest first. */
export function yearsOf(fund: Product) {
  const today = daysAgo(0)
  const born = daysAgo(fund.ageInDays)
  return Array.from({ length: today.year() - born.year() + 1 }, (_, past) => {
    const year = today.year() - past
    const lastDay = (of: number) => Math.max(0, today.diff(today.year(of).endOf('year').startOf('day'), 'day'))
    const within = (product: Product) => {
      const start = netValue(product, Math.min(lastDay(year - 1), fund.ageInDays))
      return Number((netValue(product, lastDay(year)) / start - 1).toFixed(4))
    }
    return { fundTimeInterval: `${year}年`, fundIncrease: within(fund), hs300FundIncrease: within(indexOf(fund)) }
  })
}

/** The net value including all dividends. */
export function accumulated(fund: Product, { date, netValue }: NavPoint): number {
  const paid = dividendsOf(fund).filter(({ payDate }) => payDate <= date)
  return Number((netValue + paid.reduce((sum, { amount }) => sum + amount / 10, 0)).toFixed(4))
}
