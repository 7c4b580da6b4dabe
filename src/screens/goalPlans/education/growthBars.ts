import type { PlanContrast } from '@/core/requests/educationPlans'

/** The height of the money that was put in. */
export const BASE_HEIGHT = 44
const LEAST = 3

/** The heights of the earnings above the money put in: without interest, at a bank, and with the plan. */
export function growthHeights(contrasts: PlanContrast[]): number[] {
  const growths = contrasts.map(({ investInitMoney, investMoney }) => (investMoney ?? 0) - (investInitMoney ?? 0))
  return contrasts.map(({ investInitMoney }, place) => {
    const [growth, bankGrowth] = [growths[place]!, growths[1]!]
    if (growth === 0 || !investInitMoney) return 0
    // Drawn to the same scale as a bank's, a good plan's earnings would be higher than the card.
    const isFarAhead = place === 2 && growth / bankGrowth >= 2
    return Math.max(LEAST, isFarAhead ? BASE_HEIGHT : (growth / investInitMoney) * BASE_HEIGHT)
  })
}
