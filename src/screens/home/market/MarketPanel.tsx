/*
 * Draws six index places in two rows of three under a heading with the time of the last successful
 * refresh. useMarketQuotes supplies the list and the time, and a failed request leaves both as
 * they were. ROWS picks the quotes by position, and QuoteCell turns each into a name, a level and
 * two changes, coloured by priceTrend.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { NumberText } from '@/components/NumberText'
import type { IndexQuote } from '@/core/requests/marketQuotes'
import { formatTimeWithFormatter } from '@/platform/dates'
import { colors, dimensions, fontWeights, images } from '@/res'
import { priceTrend } from './priceTrend'
import { useMarketQuotes } from './useMarketQuotes'

/**
 * Positions in the quotes array, not ids: the first row shows quotes 0 to 2, the second 3 to 5. A
 * seventh quote would need a new place here to be shown. With fewer than six, the places left over
 * get undefined, which QuoteCell accepts.
 */
const ROWS = [
  [0, 1, 2],
  [3, 4, 5],
]
/**
 * These are the palette's colours; the one-line ticker takes its own pair from getColorByCurPrice,
 * so a change here doesn't reach it.
 */
const trendColors = { rise: colors.positive, fall: colors.negative, still: colors.zero }
/**
 * The keys must cover each PriceTrend. Null for "still" makes the cell leave out the image.
 */
const arrows = { rise: images.icArrowRatioUp, fall: images.icArrowRatioDown, still: null }

/** The market's indices side by side. */
export function MarketPanel() {
  const { quotes, updatedAt } = useMarketQuotes()
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          大盘指数
        </Text>
        <Text style={styles.time}>更新于{formatTimeWithFormatter(updatedAt, 'yyyy-MM-dd hh:mm:ss')}</Text>
      </View>
      {ROWS.map((places) => (
        <View key={places[0]} style={styles.row}>
          {places.map((place, column) => (
            <Fragment key={place}>
              {column > 0 && <View style={styles.line} />}
              <QuoteCell quote={quotes[place]} />
            </Fragment>
          ))}
        </View>
      ))}
    </View>
  )
}

/**
 * The quote may be undefined or hold empty strings, as it does before the first reply; an empty
 * name shows as "--", and the figures go to NumberText as they are.
 */
function QuoteCell({ quote }: { quote: IndexQuote | undefined }) {
  // Here price is the change and point the level, so the trend comes from price. "-0.50" gives
  // "fall": the negative colour on all three figures and the down arrow. An empty string gives
  // "still".
  const trend = priceTrend(quote?.price)
  const arrow = arrows[trend]
  // Shared by the three figures so that they have the same colour and two decimals. The sign
  // prefix is asked for just on the two changes, as the level is not a difference.
  const figure = { toFixed: 2, forceTextColor: trendColors[trend] }
  return (
    <View style={styles.cell}>
      <Text numberOfLines={1} style={styles.name}>
        {quote?.name || '--'}
      </Text>
      <View style={styles.level}>
        <NumberText text={quote?.point} {...figure} customStyle={styles.point} />
        {arrow && <Image source={arrow} style={styles.arrow} />}
      </View>
      <View style={styles.changes}>
        <NumberText text={quote?.price} {...figure} autoPrefix customStyle={styles.change} />
        <NumberText text={quote?.ratio} {...figure} autoPrefix showPercentSymbol customStyle={styles.change} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { paddingTop: 12, paddingBottom: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginHorizontal: dimensions.h,
    marginBottom: 8,
  },
  title: { fontSize: 20, fontWeight: fontWeights.Bold, color: colors.title },
  time: { fontSize: 12, color: colors.subtitle, fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'center', height: 94 },
  line: { width: 1, height: 70, backgroundColor: '#E2E2E2' },
  cell: { flex: 1, alignItems: 'center' },
  name: { fontSize: 13, color: colors.title },
  level: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  point: { fontSize: 15, fontWeight: fontWeights.Bold },
  arrow: { width: 8, height: 12, marginLeft: 4 },
  changes: { flexDirection: 'row', gap: 12, marginTop: 6 },
  change: { fontSize: 11 },
})
