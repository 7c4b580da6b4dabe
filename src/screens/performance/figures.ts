import { formatMoney, shareFigure } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'

// In this area a server sends the number 0 for an unknown figure, and the text "0" for zero.

export const MISSING = '--'

export const known = (value: Figure): Figure => value || null

/** A text or a count as the server sent it, or "--". */
export const shown = (value: Figure): string => String(known(value) ?? MISSING)
/** A fraction as a percentage without its sign, which is shown separately. */
export const asPercent = (rate: Figure): string => shareFigure(known(rate))

/** An amount in a list of fees. A missing one counts as 0.00. */
export const feeAmount = (yuan: Figure): string => formatMoney(readFigure(yuan) ?? 0)

/** "2030年05月" for "2030-05". */
export function monthName(date: Figure): string {
  if (!date) return '--年--月'
  const [year, month] = String(date).split('-')
  return year && month ? `${year}年${month}月` : String(date)
}
