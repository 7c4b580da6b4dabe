/*
 * Works out what an advisor's friends bought in each calendar month. Trades are flattened, grouped
 * by month and added up per product, while months that began more than 1800 days ago get seeded
 * random purchases instead. The list is kept per advisor and day, and callers share it.
 */
import dayjs from 'dayjs'
import { groupBy } from 'es-toolkit/array'
import type { Advisor } from './advisors'
import { day, daysAgo, monthStart } from './days'
import { type Friend, friendsOf } from './friends'
import { funds, type Product, portfolios, privateFunds } from './products'
import { dice } from './random'
import { state } from './state'

/** A purchase of a friend. `isFirst` is true if it is the first one of that product. */
export type Purchase = { friend: Friend | null; product: Product; amount: number; isFirst: boolean }
export type PurchaseMonth = { month: string; purchases: Purchase[]; amounts: ProductAmounts }

/** The amount for each product, in yuan. */
export type ProductAmounts = ReadonlyMap<Product, number>

export function addUp(parts: readonly { product: Product; amount: number }[]): ProductAmounts {
  const amounts = new Map<Product, number>()
  for (const { product, amount } of parts) amounts.set(product, (amounts.get(product) ?? 0) + amount)
  return amounts
}

/**
 * Rounds only once, at the end, so 0.1 + 0.2 gives 0.3 and not 0.30000000000000004.
 */
export const total = (amounts: readonly ProductAmounts[], fits: (product: Product) => boolean = () => true) =>
  Number(
    amounts
      .flatMap((each) => [...each])
      .reduce((sum, [product, amount]) => sum + (fits(product) ? amount : 0), 0)
      .toFixed(2),
  )

const known = state(() => new Map<string, PurchaseMonth[]>())

/** The purchases of each month since the advisor joined, beginning with the running month. */
export function purchaseMonths(advisor: Advisor): PurchaseMonth[] {
  // The date is part of the key because the running month and all distances in days shift with it.
  const key = `${advisor.id} ${day(0)}`
  const months = known.value.get(key) ?? sortByMonth(advisor)
  known.value.set(key, months)
  return months
}

function sortByMonth(advisor: Advisor): PurchaseMonth[] {
  const byMonth = groupBy(friendsOf(advisor).flatMap(purchasesOf), ({ daysAgo }) => day(daysAgo).slice(0, 7))
  // Both dates go back to the start of their month first: joined on 20 March and asked on 3 May
  // gives 2 + 1 = 3 months.
  const count = dayjs().startOf('month').diff(daysAgo(advisor.joinedDaysAgo).startOf('month'), 'month') + 1
  return Array.from({ length: count }, (_, monthsAgo) => {
    const month = day(monthStart(monthsAgo)).slice(0, 7)
    const isBeforeFriends = monthStart(monthsAgo) > OLDEST_FRIEND
    const purchases = isBeforeFriends ? earlyPurchases(advisor, month) : (byMonth[month] ?? [])
    return { month, purchases, amounts: addUp(purchases) }
  })
}

function purchasesOf(friend: Friend) {
  const bought = new Set<Product>()
  // The filter makes a new array, so reversing it leaves friend.trades untouched. The order
  // matters, since the first sight of a product below sets isFirst.
  return friend.trades
    .filter(({ kind }) => kind !== 'redeem')
    .reverse()
    .map(({ product, amount, daysAgo }) => {
      const isFirst = !bought.has(product)
      bought.add(product)
      return { friend, product, amount, daysAgo, isFirst }
    })
}

/** In days. No present friend registered earlier. */
const OLDEST_FRIEND = 1800

/** Purchases of friends who have left since. */
function earlyPurchases(advisor: Advisor, month: string): Purchase[] {
  // The same advisor and month give the same purchases again. The draws share one sequence, so
  // adding or moving one changes those after it.
  const chance = dice(`early ${advisor.id} ${month}`)
  return Array.from({ length: chance.int(4, 14) }, () => {
    const isPrivate = chance.happens(0.1)
    const product = chance.pick(isPrivate ? privateFunds : chance.happens(0.5) ? portfolios : funds)
    const amount = isPrivate ? chance.amount(1_000_000, 3_000_000) : chance.amount(1000, 200_000)
    return { friend: null, product, amount, isFirst: chance.happens(0.5) }
  })
}
