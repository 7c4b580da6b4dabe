import { formatDecimalAMount, formatHighAMount, formatMoney } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { percentText } from '@/screens/planning/widgets/planFigures'

/** Yuan in whole 万. */
export const wholeWanText = (yuan: Figure) => `${formatMoney(formatHighAMount(yuan), { fraction: 0 })}万`

/** What is missing or bought; nothing is less than none. */
export const gapText = (yuan: Figure) => ((readFigure(yuan) ?? 0) > 0 ? wholeWanText(yuan) : '0万')

/** A yearly premium. */
export const premiumText = (yuan: Figure) => `${formatDecimalAMount(formatMoney(yuan))}元/年`

/** 0.2567 is "25.67%". */
export const shareText = (fraction: Figure) => `${formatDecimalAMount(percentText(fraction))}%`

/** How well a family is covered, from 0 to 1. */
export const coverRate = (rate: Figure) => Math.min(Math.max(readFigure(rate) ?? 0, 0), 1)

/** The size in which a line with a figure fits its room; only phones find it by themselves. */
export function fittedSize(text: string, size: number, room: number): number {
  const ems = [...text].map((sign) => (sign > '\u00FF' ? 1 : /[.,]/.test(sign) ? 0.3 : 0.6))
  return Math.min(size, room / ems.reduce((sum, em) => sum + em, 0))
}
