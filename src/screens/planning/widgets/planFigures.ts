import { toFixedDecimals } from '@/platform/formatters'
import { type Figure, numCount } from '@/platform/money'

/** 0.0523 is "5.23": for where the percent sign has a size of its own. */
export const percentText = (fraction: Figure) => toFixedDecimals(numCount(fraction, 100, '*'), 2)

/** How much of its track a bar fills, in percent. What is there at all can be seen. */
export function getWidth(value: number, scale: number): number {
  const width = Math.min((value * 100) / scale, 100)
  return width > 0 ? Math.max(width, 8) : 0
}
