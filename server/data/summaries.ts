/*
 * Sums up what an advisor's friends invested and redeemed within a week, month or year, and shapes
 * it for the app. The helpers turn a date into a `Period` counted in days before today, so `from`
 * is the larger number and `until` the smaller one. `showSummary` runs `summarize` twice, for the
 * wanted period and for the one before it, to show the change.
 */
import dayjs, { type Dayjs } from 'dayjs'
import type { Advisor } from './advisors'
import { daysAgo } from './days'
import { type Dynamic, dynamicsOf } from './dynamics'
import { isPrivate, isPublic } from './friendFacts'
import { type Friend, friendsOf, stock } from './friends'

/** In days before today, including both. */
export type Period = { from: number; until: number }

const ago = (date: Dayjs) => daysAgo(0).diff(date.startOf('day'), 'day')
const period = (first: Dayjs, last: Dayjs): Period => ({ from: ago(first), until: ago(last) })

export const weekOf = (date: string | Dayjs) => {
  // Weeks start on Monday, while `day()` gives 0 for Sunday. Sunday thus goes back (0 + 6) % 7 = 6
  // days, and Monday 0.
  const monday = dayjs(date).subtract((dayjs(date).day() + 6) % 7, 'day')
  return period(monday, monday.add(6, 'day'))
}
export const monthOf = (date: string | Dayjs) => period(dayjs(date).startOf('month'), dayjs(date).endOf('month'))
export const yearOf = (date: string | Dayjs) => period(dayjs(date).startOf('year'), dayjs(date).endOf('year'))
/**
 * The period of equal length that ends the day before. From 9 until 3 is 7 days, and the result is
 * from 16 until 10. A month is therefore compared with as many days, not with the calendar month
 * before it.
 */
const before = ({ from, until }: Period): Period => ({ from: from * 2 - until + 1, until: from + 1 })

/** The investments of friends within a period, and the friends who invested most. */
export function summarize(advisor: Advisor, { from, until }: Period) {
  const friends = friendsOf(advisor)
  // `until` is negative while a period is still running, which does no harm to the comparison.
  const within = (days: number) => days <= from && days >= until
  const dynamics = dynamicsOf(advisor).filter(({ trade }) => within(trade.daysAgo))
  const isPurchase = ({ trade }: Dynamic) => trade.kind !== 'redeem'
  // Adds up several purchases of one friend, so that `top` ranks friends and not single trades.
  // The key is the friend object itself, so namesakes stay apart.
  const invested = new Map<Friend, number>()
  for (const { friend, trade } of dynamics.filter(isPurchase)) {
    invested.set(friend, (invested.get(friend) ?? 0) + trade.amount)
  }
  // Net flow: purchases count as plus and redemptions as minus, whereas `invested` leaves
  // redemptions out.
  const flow = (fits: typeof isPrivate) =>
    dynamics
      .filter(({ trade }) => fits(trade.product))
      .reduce((sum, dynamic) => sum + (isPurchase(dynamic) ? dynamic.trade.amount : -dynamic.trade.amount), 0)
  // A friend is a new investor if the last entry of `trades` falls within the period. That entry
  // is taken as the first investment, so the trades must run from newest to oldest. Friends
  // without trades are dropped before it is read.
  return {
    invested: [...invested.values()].reduce((sum, amount) => sum + amount, 0),
    top: [...invested].sort(([, one], [, other]) => other - one).slice(0, 3),
    registered: friends.filter(({ registeredDaysAgo }) => within(registeredDaysAgo)).length,
    newInvestors: friends.filter(({ trades }) => trades.length > 0 && within(trades.at(-1)!.daysAgo)).length,
    flow: { public: flow(isPublic), private: flow(isPrivate) },
  }
}

/** The summary of an advisor's week or month, as the app shows it. */
export function showSummary(advisor: Advisor, wanted: Period) {
  const summary = summarize(advisor, wanted)
  // The period plays no part in these totals. The increases shown beside them are the net flows of
  // the period, not a difference between two totals.
  const total = (fits: typeof isPrivate) => friendsOf(advisor).reduce((sum, friend) => sum + stock(friend, fits), 0)
  return {
    summary: {
      investAmount: summary.invested.toFixed(2),
      investAmountAdd: (summary.invested - summarize(advisor, before(wanted)).invested).toFixed(2),
      registUsers: summary.registered,
      firstInvestUsersSpecific: summary.newInvestors,
      firstInvestUsersAll: summary.newInvestors,
      stockAmountPublic: total(isPublic).toFixed(2),
      stockAmountPublicAdd: summary.flow.public.toFixed(2),
      stockAmountSimu: total(isPrivate).toFixed(2),
      stockAmountSimuAdd: summary.flow.private.toFixed(2),
      startDate: daysAgo(wanted.from).format('YYYY-MM-DD'),
      endDateStr: daysAgo(wanted.until).format('YYYY-MM-DD'),
    },
    topThreeList: summary.top.map(([{ name }, amount]) => ({ userName: name, investAmount: amount.toFixed(2) })),
  }
}
