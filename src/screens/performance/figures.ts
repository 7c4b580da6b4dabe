import { formatMoney, toFixedDecimals } from '@/platform/formatters'
import { type Figure, readFigure, yuanToWan } from '@/platform/money'

// The servers of this area send the number 0 for what they don't know, and the text "0" for nothing.

export const MISSING = '--'

/** A text or a count as it was sent. */
export const shown = (value: Figure): string => (value ? String(value) : MISSING)
/** Yuan in ten thousands, with two decimals. */
export const inWan = (yuan: Figure): string => (yuan ? toFixedDecimals(yuanToWan(yuan), 2) : MISSING)
/** What was sent in ten thousands already. */
export const asWan = (wan: Figure): string => (wan ? toFixedDecimals(wan, 2) : MISSING)
/** A fraction as a percentage, without its sign. */
export const asPercent = (rate: Figure): string => (rate ? toFixedDecimals(Number(rate) * 100, 2) : MISSING)

/** An amount of a breakdown, in which nothing is 0.00. */
export const feeAmount = (yuan: Figure): string => formatMoney(readFigure(yuan) ?? 0)

/** "2030年05月" for "2030-05". */
export function monthName(date: Figure): string {
  if (!date) return '--年--月'
  const [year, month] = String(date).split('-')
  return year && month ? `${year}年${month}月` : String(date)
}
