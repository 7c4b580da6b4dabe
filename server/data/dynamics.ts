/*
 * Gathers the trades of an advisor's friends into one list and lays out single entries for the
 * app. The sorted list is built on first request and kept in shared state by advisor id. Each
 * entry pairs the trade with its friend, since the layout needs both.
 */
import type { Advisor } from './advisors'
import { day, moment } from './days'
import { isPortfolio } from './friendFacts'
import { type Friend, friendsOf } from './friends'
import { state } from './state'
import type { Trade } from './trades'

export type Dynamic = { friend: Friend; trade: Trade }

const dynamicsByAdvisor = state(() => new Map<string, Dynamic[]>())

/** All trades of an advisor's friends, the newest first. */
export function dynamicsOf(advisor: Advisor): Dynamic[] {
  const known = dynamicsByAdvisor.value.get(advisor.id)
  if (known) return known
  // Fewer days ago comes first, and within a day the later time: today 14:00, today 09:30, then
  // yesterday.
  const dynamics = friendsOf(advisor)
    .flatMap((friend) => friend.trades.map((trade) => ({ friend, trade })))
    .sort(({ trade: one }, { trade: other }) => one.daysAgo - other.daysAgo || (one.time < other.time ? 1 : -1))
  dynamicsByAdvisor.value.set(advisor.id, dynamics)
  return dynamics
}

/**
 * The month is matched as the start of the date, so "2030-05" takes in "2030-05-01".
 */
export const inMonth = (month: string) => (dynamic: Dynamic) => day(dynamic.trade.daysAgo).startsWith(month)

export const tradeNames = { buy: '申购', redeem: '赎回', autoInvest: '定投' }
const tradeCodes = { buy: '022', redeem: '024', autoInvest: '039' }

/**
 * The direction is sent in SYMBOL: only a redemption is "-", and an automatic investment counts as
 * "+" like a purchase.
 */
export function showDynamic({ friend, trade }: Dynamic) {
  const { product, kind, amount, daysAgo, time } = trade
  return {
    USER_ID: friend.id,
    USER_CNAME: friend.name,
    SYMBOL: kind === 'redeem' ? '-' : '+',
    AMOUNT: amount,
    BUS_TYPE: tradeCodes[kind],
    PRO_TYPE: isPortfolio(product) ? '2' : '1',
    TRANS_TYPE_NAME: tradeNames[kind],
    ORDER_DATE: moment(daysAgo, time),
    GROUP_NAME: product.name,
    GROUP_CODE: product.code,
    // Today's orders haven't been paid yet.
    PAY_STATUS: daysAgo === 0 ? '0' : '1',
  }
}
