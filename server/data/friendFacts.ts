import { daysAgo } from './days'
import type { Friend, Holding } from './friends'
import type { Product } from './products'
import { dice } from './random'
import type { Trade } from './trades'

/** Facts that follow from a friend's holdings and trades. All operations use these, so that they agree. */

export const isMoney = ({ kind }: Product) => kind === 'money'
export const isPrivate = ({ kind }: Product) => kind === 'private'
export const isPortfolio = ({ kind }: Product) => kind === 'portfolio'
export const isSingleFund = ({ kind }: Product) => kind === 'fund'
export const isPublic = (product: Product) => !isPrivate(product)

export type TradeFilter = { kind?: 'in' | 'out'; within?: number; of?: (product: Product) => boolean }

/** The trades of the last `within` days, including today. */
export function tradesOf(friend: Friend, { kind, within = Number.POSITIVE_INFINITY, of = () => true }: TradeFilter) {
  const fits = (trade: Trade) => !kind || (trade.kind === 'redeem') === (kind === 'out')
  return friend.trades.filter((trade) => trade.daysAgo < within && fits(trade) && of(trade.product))
}
export const traded = (friend: Friend, filter: TradeFilter) =>
  Number(
    tradesOf(friend, filter)
      .reduce((sum, { amount }) => sum + amount, 0)
      .toFixed(2),
  )
/** The number of days of this month so far, including today. */
export const daysOfThisMonth = () => daysAgo(0).date()

/** The day on which a portfolio last changed its funds. Some friends follow such changes late. */
export const lastAdjustment = (product: Product) => dice(`adjustment ${product.code}`).int(3, 70)
export const mustAdjust = (friend: Friend, { product, sinceDaysAgo }: Holding) =>
  isPortfolio(product) &&
  sinceDaysAgo > lastAdjustment(product) &&
  dice(`follows ${friend.id} ${product.code}`).happens(0.12)

/** Portfolios need an agreement on advice, which early friends haven't signed. */
export const hasNotSignedAdvice = (friend: Friend) =>
  friend.holdings.some(({ product }) => isPortfolio(product)) && dice(`advice ${friend.id}`).happens(0.08)

/** True for a friend who has sold all private funds. */
export const hasLeftPrivateFunds = (friend: Friend) =>
  friend.trades.some(({ product }) => isPrivate(product)) && !friend.holdings.some(({ product }) => isPrivate(product))

export const stages = ['新手期', '成长期', '成熟期', '沉默期', '流失期'] as const
export type Stage = (typeof stages)[number]

export function stageOf({ trades, holdings, lastLoginDaysAgo, registeredDaysAgo, level }: Friend): Stage {
  if (trades.length && !holdings.length) return '流失期'
  if (lastLoginDaysAgo > 90) return '沉默期'
  if (!trades.length || registeredDaysAgo < 240) return '新手期'
  return registeredDaysAgo < 900 || level < 3 ? '成长期' : '成熟期'
}

/** True for a friend who may soon sell everything. */
export function mayLeave(friend: Friend): boolean {
  const isActive = !['沉默期', '流失期'].includes(stageOf(friend))
  return isActive && friend.holdings.length > 0 && tradesOf(friend, { kind: 'out', within: 15 }).length > 0
}

const segments = ['重要价值好友', '重要发展好友', '重要保持好友', '一般价值好友', '一般发展好友']
/** The friend's group by time, number and amount of the purchases; empty without any. */
export function segmentOf({ trades, level }: Friend): string {
  const latest = trades[0]
  if (!latest) return ''
  if (level >= 3) return segments[latest.daysAgo < 90 ? 0 : 2]!
  return segments[latest.daysAgo < 90 ? 1 : trades.length > 4 ? 3 : 4]!
}
