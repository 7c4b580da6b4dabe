import type { Friend } from './friends'
import { dice } from './random'

/** A friend's products on the exchange platform. They have a fixed end and aren't funds. */
export type ExchangeHolding = { name: string; amount: number; investedDaysAgo: number; endsInDays: number }

const kinds = ['青禾稳盈', '临江应收账款', '云岭供应链']

export function exchangeHoldings({ id, isVerified, isOfflineOnly, registeredDaysAgo }: Friend): ExchangeHolding[] {
  const chance = dice(`exchange ${id}`)
  if (!isVerified || isOfflineOnly || registeredDaysAgo < 60 || !chance.happens(0.12)) return []
  return Array.from({ length: chance.int(1, 3) }, () => {
    const investedDaysAgo = chance.int(2, Math.min(registeredDaysAgo, 300))
    const term = Math.ceil((investedDaysAgo + 1) / 180) * 180
    return {
      name: `${chance.pick(kinds)}${chance.int(11, 98)}期（${term}天）`,
      amount: chance.amount(10_000, 500_000),
      investedDaysAgo,
      endsInDays: term - investedDaysAgo,
    }
  })
}

export const exchangeStock = (friend: Friend) => exchangeHoldings(friend).reduce((sum, { amount }) => sum + amount, 0)
