import { toFixedDecimals } from '@/platform/formatters'
import { type Figure, numCount, readFigure } from '@/platform/money'

/** Yuan in whole 万, halves away from zero; null without a figure. */
export function wholeWan(yuan: Figure): number | null {
  const amount = readFigure(yuan)
  return amount === null ? null : roundHalfAway(amount / 10000)
}

export const roundHalfAway = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) || 0

/** 0.0523 is "5.23". */
export const percentText = (fraction: Figure) => toFixedDecimals(numCount(fraction, 100, '*'), 2)

/** How much of its track a bar fills, in percent. What is there at all can be seen. */
export function getWidth(value: number, scale: number): number {
  const width = Math.min((value * 100) / scale, 100)
  return width > 0 ? Math.max(width, 8) : 0
}
