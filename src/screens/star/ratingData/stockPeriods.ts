/*
 * Cuts period labels out of the date's text, without a Date and its time zone.
 */
import type { StockPeriodType } from '@/core/requests/starRating'

/** "2030-05", "2030第2季度" or "2030" for "2030-05-31". */
export function periodName(type: StockPeriodType, date: string): string {
  const year = date.slice(0, 4)
  if (type === 1) return date.slice(0, 7)
  // Months 04 to 06 give 2, as 4 / 3 and 6 / 3 round up to it.
  return type === 2 ? `${year}第${Math.ceil(Number(date.slice(5, 7)) / 3)}季度` : year
}
