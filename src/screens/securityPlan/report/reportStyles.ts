import { StyleSheet } from 'react-native'
import { colors, dimensions, fontWeights } from '@/res'

/** The result screens were drawn for a width of 750. */
export const wide = (length: number) => (dimensions.sw * length) / 750

/** The margin beside the cards. */
const CARD_MARGIN = 15.5
export const CARD_WIDTH = dimensions.sw - 2 * CARD_MARGIN

export const GOLD = '#9F8D63'
/** Darker than the text around, since figures matter most. */
export const DARK_GOLD = '#7D5B1B'

export const reportStyles = StyleSheet.create({
  card: { width: CARD_WIDTH, marginHorizontal: CARD_MARGIN, backgroundColor: colors.white },
  top: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  bottom: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  figure: { fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  line: { height: 0, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
