/*
 * Adds up trades and holdings over an advisor's friends, on each call and without storing
 * anything. Callers choose the products with a `fits` function. Sums are rounded to cents once at
 * the end, so rounding errors of single amounts don't pile up.
 */
import type { Advisor } from './advisors'
import { dynamicsOf } from './dynamics'
import { daysOfThisMonth, isPrivate, tradesOf } from './friendFacts'
import { friendsOf, stock } from './friends'
import type { Product } from './products'
import type { Period } from './summaries'

/** The investments and holdings of an advisor's friends. Amounts are in yuan. */

const round = (amount: number) => Number(amount.toFixed(2))

/**
 * `from` and `until` count days back, so `from` is the larger number and both days are included.
 * With 13 and 7, a trade from 7 days ago counts and one from 6 days ago doesn't. Whatever isn't a
 * redemption counts as an investment.
 */
export const invested = (advisor: Advisor, { from, until }: Period, fits: (product: Product) => boolean) =>
  round(
    dynamicsOf(advisor)
      .filter(({ trade }) => trade.kind !== 'redeem' && trade.daysAgo <= from && trade.daysAgo >= until)
      .reduce((sum, { trade }) => sum + (fits(trade.product) ? trade.amount : 0), 0),
  )

export const stockOf = (advisor: Advisor, fits: (product: Product) => boolean) =>
  round(friendsOf(advisor).reduce((sum, friend) => sum + stock(friend, fits), 0))

/** Friends who sold private funds in the last 45 days, and those of them who have bought some again. */
export function privateReturns(advisor: Advisor) {
  const left = friendsOf(advisor).flatMap((friend) => {
    const redeemed = tradesOf(friend, { kind: 'out', within: 45, of: isPrivate })
    const since = redeemed.at(-1)?.daysAgo
    // Compared with undefined because 0, a sale made today, is a valid value. The empty array
    // makes `flatMap` drop friends without a sale.
    if (since === undefined) return []
    // The last redemption in the list sets the window: if it was 30 days ago, purchases within 30
    // days count. The result therefore depends on the order that `tradesOf` returns.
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

/**
 * Less than, because today is day 0: if the month has had 10 days, the values 0 to 9 belong to it.
 */
export const registeredThisMonth = (advisor: Advisor) =>
  friendsOf(advisor).filter(({ registeredDaysAgo }) => registeredDaysAgo < daysOfThisMonth()).length
