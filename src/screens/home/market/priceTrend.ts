import { isNumberString } from '@/platform/validators'
import { colors } from '@/res'

export type PriceTrend = 'rise' | 'fall' | 'still'

/** Rise or fall, by the change as the quote service writes it. */
export function priceTrend(change: string | null | undefined): PriceTrend {
  if (!change || !isNumberString(change) || Math.abs(Number(change)) < 1e-7) return 'still'
  return change.startsWith('-') ? 'fall' : 'rise'
}

/** The home tab's own red and green, brighter than the palette's. */
const tickerColors = { rise: '#EB4D3D', fall: '#08AD24', still: colors.zero }

export const getColorByCurPrice = (change: string | null | undefined) => tickerColors[priceTrend(change)]
