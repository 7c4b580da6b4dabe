import { formatDecimalAMount, formatMoney, formatShare, formatWan, withUnit } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'

/** Yuan in whole 万. */
export const wholeWanText = (yuan: Figure) => withUnit(formatWan(yuan, { fraction: 0 }), '万')

/** A gap or an amount to buy. Negative ones are shown as 0. */
export const gapText = (yuan: Figure) => ((readFigure(yuan) ?? 0) > 0 ? wholeWanText(yuan) : '0万')

/** A yearly premium. */
export const premiumText = (yuan: Figure) => withUnit(formatDecimalAMount(formatMoney(yuan)), '元/年')

/** 0.2567 is "25.67%". */
export const shareText = (fraction: Figure) => formatDecimalAMount(formatShare(fraction))

/** The part of the needed cover that a family has, from 0 to 1. */
export const coverRate = (rate: Figure) => Math.min(Math.max(readFigure(rate) ?? 0, 0), 1)
