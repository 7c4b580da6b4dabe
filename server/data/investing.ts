/** Money that somebody saves for a goal. Amounts are in yuan and rates are fractions. */
export type Investment = {
  first: number
  regular: number
  /** The number of payments in a year. */
  timesAYear: number
  years: number
  /** Every few years the regular amount grows by a part of it or by an amount, up to a limit. */
  growth: { every: number; part: number; amount: number; limit: number } | null
}

/** The rise of prices in a year. */
export const INFLATION = 0.025

const timesAYear: Record<string, number> = { '1': 52, '2': 26, '3': 12 }
const round = (value: number, digits = 2) => Number(value.toFixed(digits))

/** Reads the fields that the app sends. For education, the term has another name. */
export function readInvestment(params: Record<string, string>): Investment {
  const read = (name: string) => Number(params[name]) || 0
  const isByAmount = params.increaseType === '1'
  return {
    first: read('inFirstInvestAmount'),
    regular: read('inDingTouAmount'),
    timesAYear: timesAYear[params.inDingTouTimes ?? ''] ?? 0,
    years: read('inDingTouPeriod') || read('outEduYears'),
    growth:
      params.isIncrease === '1'
        ? {
            every: read('intervalTime') || 1,
            part: isByAmount ? 0 : read('increase'),
            amount: isByAmount ? read('increase') : 0,
            limit: read('increaseTarget') || Number.POSITIVE_INFINITY,
          }
        : null,
  }
}

/** A sentence for the advisor if the investment can't be calculated. */
export function investmentFault(params: Record<string, string>): string | null {
  const { first, regular, growth } = readInvestment(params)
  if (!first && !regular) return '首笔投资与定期投资不能同时为0'
  if (!growth) return null
  if (growth.part > 2) return '增额比例请输入1~200之间的数值'
  return growth.limit > regular ? null : '定投金额的上限需大于定期投资金额'
}

/** The regular amount in a year, counted from 0. */
function regularIn({ regular, growth }: Investment, year: number): number {
  if (!growth) return regular
  let amount = regular
  for (let step = Math.floor(year / growth.every); step > 0 && amount < growth.limit; step--) {
    amount = Math.min(growth.limit, amount * (1 + growth.part) + growth.amount)
  }
  return amount
}

export type InvestedYear = { year: number; invested: number; total: number; spent: number; balance: number }

/** The goal is either a sum at the end of the term, or spending in each year from 1 to the last. */
export type Goal = { target: number; years?: number; spending?: (year: number) => number }

/**
 * The money at the end of each year, beginning with year 1. Payments and spending within a year count for half of its
 * interest.
 */
export function project(investment: Investment, rate: number, { years = 0, spending }: Goal) {
  const rows: InvestedYear[] = []
  let [total, balance] = [0, 0]
  for (let year = 0; year < Math.max(years, investment.years); year++) {
    const first = year === 0 ? investment.first : 0
    const regular = year < investment.years ? regularIn(investment, year) * investment.timesAYear : 0
    const grown = (balance + first) * (1 + rate) + regular * (1 + rate / 2)
    const spent = Math.min(spending?.(year + 1) ?? 0, grown)
    balance = grown - spent
    total += first + regular
    rows.push({
      year: year + 1,
      invested: round(first + regular),
      total: round(total),
      spent: round(spent),
      balance: round(balance),
    })
  }
  return rows
}

/** The money that was spent, and the rest at the end. */
export const outcome = (investment: Investment, rate: number, goal: Goal) =>
  project(investment, rate, goal).reduce((sum, { spent, balance }, index, { length }) => {
    return sum + spent + (index === length - 1 ? balance : 0)
  }, 0)

/** The yearly return of low-risk products. */
const STEADY = 0.03
/** The highest yearly return that a plan may assume. */
const HIGHEST = 0.12
/** The return for plans that can't reach their goal. */
const AMBITIOUS = 0.08

/**
 * The return that the goal needs. `rateFlag`: "1" low-risk products are enough, "2" this return is needed, "3" the goal
 * can't be reached.
 */
export function reckon(investment: Investment, goal: Goal) {
  const needed = neededRate((rate) => outcome(investment, rate, goal), goal.target)
  const rateFlag = needed <= STEADY ? '1' : needed <= HIGHEST ? '2' : '3'
  const rate = round({ '1': STEADY, '2': needed, '3': AMBITIOUS }[rateFlag], 4)
  const reached = outcome(investment, rate, goal)
  const investTotal = project(investment, 0, goal).at(-1)?.total ?? 0
  return {
    outIncomeRate: rate,
    rateFlag,
    isMatchingScheme: '1',
    degreeOfCompletion: rateFlag === '2' || !goal.target ? 1 : round(reached / goal.target, 4),
    investmentIncome: round(reached - investTotal),
    gapAmount: rateFlag === '3' ? round(goal.target - reached) : 0,
    investTotal,
  }
}

/** Finds the return by halving the range again and again. */
function neededRate(reached: (rate: number) => number, target: number): number {
  let [low, high] = [0, 1]
  for (let step = 0; step < 30; step++) {
    const middle = (low + high) / 2
    if (reached(middle) < target) low = middle
    else high = middle
  }
  return high
}
