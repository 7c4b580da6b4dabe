import type { FapScoreMonth } from '@/core/requests/assessment'
import { readFigure, yuanToWan } from '@/platform/money'

const MONTHS = 6

export type TradingBar = {
  label: string
  /** The bar's height as a part of the plot's. */
  share: number
}

/** The bars of the last six months, the latest on the right, and the texts of the scale from top to bottom. */
export function tradingBars(months: FapScoreMonth[]): { bars: TradingBar[]; scale: string[] } {
  const shownMonths = months.slice(0, MONTHS).reverse()
  const amounts = shownMonths.map(({ STANDARD_AMOUNT }) => readFigure(STANDARD_AMOUNT) ?? 0)
  const largest = Math.max(0, ...amounts.map(Math.abs))
  const bars = shownMonths.map(({ DATA_DATE }, index) => ({
    label: monthLabel(String(DATA_DATE ?? '')),
    share: largest > 0 ? Math.max(0, amounts[index]! / largest) : 0,
  }))
  return { bars, scale: scaleOf(yuanToWan(largest)) }
}

function monthLabel(date: string) {
  const month = date.split('-')[1]
  return month ? `${month}月` : date
}

function scaleOf(top: number): string[] {
  if (top <= 0) return ['25', '20', '15', '10', '5', '0']
  const steps = [5, 4, 3, 2].map((fifths) => ((top * fifths) / 5).toFixed(2))
  const lowest = top / 5
  // Rounded to a whole number, a small value would stand at the wrong height.
  return [...steps, lowest < 1 ? lowest.toFixed(2) : String(Math.round(lowest)), '0']
}
