import { formatHighAMount, removeZeroOfText } from '@/platform/formatters'
import { type Figure, wanToYuan } from '@/platform/money'

/** Turns the server's yuan into a field's text in 万; empty when there is no amount. */
export const wanText = (yuan: Figure) => removeZeroOfText(formatHighAMount(yuan))
/** Turns a field's text in 万 into yuan for the server. */
export const yuanText = (wan: string) => String(wanToYuan(wan || 0))
