import { formatMoney, shareFigure } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'

// The servers of this area send the number 0 for what they don't know, and the text "0" for nothing.

export const MISSING = '--'

export const known = (value: Figure): Figure => value || null

/** A text or a count as it was sent. */
export const shown = (value: Figure): string => String(known(value) ?? MISSING)
/** A fraction as a percentage, whose sign stands beside it. */
export const asPercent = (rate: Figure): string => shareFigure(known(rate))

/** An amount of a breakdown, in which nothing is 0.00. */
export const feeAmount = (yuan: Figure): string => formatMoney(readFigure(yuan) ?? 0)

/** "2030年05月" for "2030-05". */
export function monthName(date: Figure): string {
  if (!date) return '--年--月'
  const [year, month] = String(date).split('-')
  return year && month ? `${year}年${month}月` : String(date)
}
