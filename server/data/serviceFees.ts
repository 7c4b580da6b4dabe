import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { isMoney, isPrivate } from './friendFacts'
import type { Product } from './products'
import { type Purchase, purchaseMonths } from './purchases'

/** The fees that an advisor gets for friends' purchases, in yuan. A month is paid after its end. */
export type FeeMonth = {
  month: string
  /** The part of the fees that comes from the purchases that `fits` accepts. */
  from: (fits: (purchase: Purchase) => boolean) => number
  beforeTax: number
  tax: number
  received: number
}

const round = (amount: number) => Number(amount.toFixed(2))
const feeRate = (product: Product) => (isMoney(product) ? 0.0002 : isPrivate(product) ? 0.01 : 0.004)
const TAX_RATE = 0.0672

/** The latest first, without the running month. */
export const feeMonths = (advisor: Advisor): FeeMonth[] =>
  purchaseMonths(advisor)
    .slice(1)
    .map(({ month, purchases }) => {
      const from = (fits: (purchase: Purchase) => boolean) =>
        round(purchases.filter(fits).reduce((sum, { product, amount }) => sum + round(amount * feeRate(product)), 0))
      const beforeTax = from(() => true)
      const tax = round(beforeTax * TAX_RATE)
      return { month, from, beforeTax, tax, received: round(beforeTax - tax) }
    })

const ofThisYear = ({ month }: { month: string }) => month.startsWith(dayjs().format('YYYY'))
type Amount = 'beforeTax' | 'received'
const total = (months: FeeMonth[], amount: Amount) => round(months.reduce((sum, month) => sum + month[amount], 0))

export function feeTotals(advisor: Advisor, amount: Amount) {
  const months = feeMonths(advisor)
  return {
    lastMonth: months[0]?.[amount] ?? 0,
    thisYear: total(months.filter(ofThisYear), amount),
    ever: total(months, amount),
  }
}

/** Divides an amount into parts that add up to it exactly. The last one gets the rest. */
export function share<Name extends string>(amount: number, parts: Record<Name, number>): Record<Name, number> {
  const names = Object.keys(parts) as Name[]
  const shares = names.map((name) => round(amount * parts[name]))
  const last = shares.length - 1
  shares[last] = round(amount - shares.slice(0, last).reduce((sum, part) => sum + part, 0))
  return Object.fromEntries(names.map((name, index) => [name, shares[index]])) as Record<Name, number>
}

const isOfPrivateFund = ({ product }: Purchase) => isPrivate(product)

/** The fees of a month for advisors who are paid by level. A part of them is salary. */
export function payOf(month: FeeMonth) {
  const inPrivate = month.from(isOfPrivateFund)
  const first = month.from((purchase) => isOfPrivateFund(purchase) && purchase.isFirst)
  const further = share(inPrivate - first, { smManageFee: 0.7, smPerformanceShare: 0.3 })
  const inPublic = share(month.beforeTax - inPrivate, {
    salary: 0.3,
    performance: 0.1,
    accountAward: 0.05,
    gsmProgramAward: 0.05,
    other: 0.02,
    gmServiceFee: 0.48,
  })
  return { ...inPublic, smPurchaseFee: first, ...further }
}
