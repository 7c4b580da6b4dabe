import { type Figure, numCount, readFigure } from '@/platform/money'

/** The suggested premium is a tenth of what the family earns and doesn't spend. */
const PART_OF_NET_INCOME = 0.1

/** The premium in percent of the net income; null while one of them is unknown. */
export function shareOfNetIncome(premium: string, suggested: Figure): number | null {
  if (!premium || !readFigure(suggested)) return null
  return Math.round(numCount(numCount(premium, 100 * PART_OF_NET_INCOME, '*'), suggested, '/'))
}
