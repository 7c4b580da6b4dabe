/** How money grows that somebody puts aside for a goal. Amounts are in yuan, rates fractions. */
export type Investment = {
  first: number
  regular: number
  /** How often a year the regular amount is paid. */
  timesAYear: number
  years: number
  /** The regular amount grows every so many years, by a part of it or by an amount, up to a limit. */
  growth: { every: number; part: number; amount: number; limit: number } | null
}

/** By how much everything becomes dearer in a year. */
export const INFLATION = 0.025

const timesAYear: Record<string, number> = { '1': 52, '2': 26, '3': 12 }
const round = (value: number, digits = 2) => Number(value.toFixed(digits))

/** As the app sends it; the term has another name for education. */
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

/** Why an investment can't be reckoned, as a sentence for the advisor. */
export function investmentFault(params: Record<string, string>): string | null {
  const { first, regular, growth } = readInvestment(params)
  if (!first && !regular) return '首笔投资与定期投资不能同时为0'
  if (!growth) return null
  if (growth.part > 2) return '增额比例请输入1~200之间的数值'
  return growth.limit > regular ? null : '定投金额的上限需大于定期投资金额'
}

/** The regular amount in the given year, counted from 0. */
function regularIn({ regular, growth }: Investment, year: number): number {
  if (!growth) return regular
  let amount = regular
  for (let step = Math.floor(year / growth.every); step > 0 && amount < growth.limit; step--) {
    amount = Math.min(growth.limit, amount * (1 + growth.part) + growth.amount)
  }
  return amount
}

export type InvestedYear = { year: number; invested: number; total: number; spent: number; balance: number }

/** What the money is for: a sum at the end of the term, or spending in the years from 1 to the last. */
export type Goal = { target: number; years?: number; spending?: (year: number) => number }

/** Year by year, the first being 1. What is paid or spent during a year earns or loses half of the year's income. */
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

/** All that comes out of the investment: what was spent and what is left. */
export const outcome = (investment: Investment, rate: number, goal: Goal) =>
  project(investment, rate, goal).reduce((sum, { spent, balance }, index, { length }) => {
    return sum + spent + (index === length - 1 ? balance : 0)
  }, 0)

/** What steady products bring, and the most that a plan may hope for. */
const STEADY = 0.03
const HIGHEST = 0.12
/** With which a plan is reckoned that can't reach its goal. */
const AMBITIOUS = 0.08

/**
 * What the goal asks of the money. `rateFlag`: "1" a steady income is enough, "2" this yearly income is needed, "3" the
 * goal is out of reach.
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

/** By halving the span in which it must lie. */
function neededRate(reached: (rate: number) => number, target: number): number {
  let [low, high] = [0, 1]
  for (let step = 0; step < 30; step++) {
    const middle = (low + high) / 2
    if (reached(middle) < target) low = middle
    else high = middle
  }
  return high
}
