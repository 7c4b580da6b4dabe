import type { Advisor } from './advisors'
import { dynamicsOf } from './dynamics'
import { daysOfThisMonth, isMoney, isPrivate, tradesOf } from './friendFacts'
import { friendsOf, stock } from './friends'
import type { Product } from './products'
import type { Period } from './summaries'

/** What an advisor's friends invest, and what the advisor earns by it. Amounts are in yuan. */

const round = (amount: number) => Number(amount.toFixed(2))

function sumPurchases(advisor: Advisor, { from, until }: Period, worth: (product: Product, amount: number) => number) {
  return round(
    dynamicsOf(advisor)
      .filter(({ trade }) => trade.kind !== 'redeem' && trade.daysAgo <= from && trade.daysAgo >= until)
      .reduce((sum, { trade }) => sum + worth(trade.product, trade.amount), 0),
  )
}

export const invested = (advisor: Advisor, period: Period, fits: (product: Product) => boolean) =>
  sumPurchases(advisor, period, (product, amount) => (fits(product) ? amount : 0))

const feeRate = (product: Product) => (isMoney(product) ? 0.0002 : isPrivate(product) ? 0.01 : 0.004)
/** The advisor's service fees. */
export const serviceFees = (advisor: Advisor, period: Period) =>
  sumPurchases(advisor, period, (product, amount) => amount * feeRate(product))

export const stockOf = (advisor: Advisor, fits: (product: Product) => boolean) =>
  round(friendsOf(advisor).reduce((sum, friend) => sum + stock(friend, fits), 0))

/** Who took money out of private funds in the last 45 days, and who of them has put some back since. */
export function privateReturns(advisor: Advisor) {
  const left = friendsOf(advisor).flatMap((friend) => {
    const redeemed = tradesOf(friend, { kind: 'out', within: 45, of: isPrivate })
    const since = redeemed.at(-1)?.daysAgo
    if (since === undefined) return []
    const back = tradesOf(friend, { kind: 'in', within: since, of: isPrivate })
    const sum = (trades: typeof back) => trades.reduce((total, { amount }) => total + amount, 0)
    return [{ redeemed: sum(redeemed), back: sum(back) }]
  })
  const total = (name: 'redeemed' | 'back') => round(left.reduce((sum, friend) => sum + friend[name], 0))
  return {
    friends: left.length,
    returned: left.filter(({ back }) => back > 0).length,
    redeemed: total('redeemed'),
    back: total('back'),
  }
}

export const registeredThisMonth = (advisor: Advisor) =>
  friendsOf(advisor).filter(({ registeredDaysAgo }) => registeredDaysAgo < daysOfThisMonth()).length
