import { formatHighAMount, removeZeroOfText } from '@/platform/formatters'
import { type Figure, wanToYuan } from '@/platform/money'

/** An amount of the servers' in 万, as a field shows it; empty when there is none. */
export const wanText = (yuan: Figure) => removeZeroOfText(formatHighAMount(yuan))
/** What is typed in 万, as the servers want it. */
export const yuanText = (wan: string) => String(wanToYuan(wan || 0))
