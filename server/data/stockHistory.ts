/*
 * Works out what an advisor's friends hold on a given day, and a series of such figures for
 * months, quarters or years. `stockHistory` lays out the periods, takes the holdings at the end of
 * each from `stockOn`, and adds the investments made within it. `sumUp` does the counting, and its
 * results are kept per advisor and day.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { invested } from './achievements'
import type { Advisor } from './advisors'
import { day, daysAgo } from './days'
import { isMoney, isPortfolio, isPrivate, isPublic } from './friendFacts'
import { friendsOf, holdingsOn } from './friends'
import type { Product } from './products'
import { state } from './state'

/** Money-market funds don't count for the ratings of advisors. */
export const isRatedPublic = (product: Product) => isPublic(product) && !isMoney(product)

export type Stock = { public: number; private: number; holders: number }
const known = state(() => new Map<string, Stock>())

/** The total holdings of an advisor's friends at the end of that day, and the number of friends. */
export function stockOn(advisor: Advisor, daysAgo: number): Stock {
  const key = `${advisor.id} ${day(daysAgo)}`
  const stock = known.value.get(key) ?? sumUp(advisor, daysAgo)
  known.value.set(key, stock)
  return stock
}

function sumUp(advisor: Advisor, daysAgo: number): Stock {
  const counts = (product: Product) => isRatedPublic(product) || isPrivate(product)
  // The holdings stay grouped by friend at first, because `holders` counts the friends with at
  // least one product that counts. The flat list below serves only the amounts.
  const held = friendsOf(advisor).map((friend) => holdingsOn(friend, daysAgo).filter(({ product }) => counts(product)))
  const holdings = held.flat()
  const total = (fits: (product: Product) => boolean) =>
    Number(
      holdings
        .filter(({ product }) => fits(product))
        .reduce((sum, { value }) => sum + value, 0)
        .toFixed(2),
    )
  return {
    public: total(isRatedPublic),
    private: total(isPrivate),
    holders: held.filter(({ length }) => length > 0).length,
  }
}

/**
 * Cutting to the start of the day makes the result whole days. Dates in the future come out
 * negative.
 */
const ago = (date: Dayjs) => daysAgo(0).diff(date.startOf('day'), 'day')

/** `count` periods of `months` months each, with their holdings and new investments. The running one is the last. */
export function stockHistory(advisor: Advisor, months: 1 | 3 | 12, count: number) {
  // Goes back to the first month of the running period. In May, `month()` is 4: for quarters 4 % 3
  // = 1 month back gives April, for years 4 months give January, for single months nothing is
  // taken off.
  const thisPeriod = dayjs()
    .startOf('month')
    .subtract(dayjs().month() % months, 'month')
  return Array.from({ length: count }, (_, index) => {
    // The oldest period comes first. With four quarters, index 0 starts 9 months before the
    // running quarter and index 3 is the running one.
    const start = thisPeriod.subtract((count - 1 - index) * months, 'month')
    const end = start.add(months, 'month').subtract(1, 'day')
    // The running period mostly ends in the future, so its end is held at today, 0 days ago.
    const period = { from: ago(start), until: Math.max(0, ago(end)) }
    return {
      date: day(period.until),
      stock: stockOn(advisor, period.until),
      invested: {
        portfolios: invested(advisor, period, isPortfolio),
        public: invested(advisor, period, isRatedPublic),
        private: invested(advisor, period, isPrivate),
      },
    }
  })
}
