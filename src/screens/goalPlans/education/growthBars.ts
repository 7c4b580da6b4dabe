import type { PlanContrast } from '@/core/requests/educationPlans'

/** The height that stands for the money put in. */
export const BASE_HEIGHT = 44
const LEAST = 3

/** The heights of the gains above the money put in: for the money alone, for a bank, and for the plan. */
export function growthHeights(contrasts: PlanContrast[]): number[] {
  const growths = contrasts.map(({ investInitMoney, investMoney }) => (investMoney ?? 0) - (investInitMoney ?? 0))
  return contrasts.map(({ investInitMoney }, place) => {
    const [growth, bankGrowth] = [growths[place]!, growths[1]!]
    if (growth === 0 || !investInitMoney) return 0
    // Beside a bank's, a good plan's growth would leave the card.
    const isFarAhead = place === 2 && growth / bankGrowth >= 2
    return Math.max(LEAST, isFarAhead ? BASE_HEIGHT : (growth / investInitMoney) * BASE_HEIGHT)
  })
}
