import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { requestInvestmentList } from '@/core/requests/performance'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { InvestAmountView } from './InvestAmountView'
import type { PortfolioSeries } from './portfolioSeries'

type InvestAmountSceenProps = { series: PortfolioSeries; yearAmount: number }

/** The amount invested in one series this year, above its months. */
export function InvestAmountSceen({ series, yearAmount }: InvestAmountSceenProps) {
  const amount = formatMoney(yearAmount)
  return (
    <LoadMoreList
      onLoad={loadMonths}
      keyExtractor={({ date }, index) => `${date}${index}`}
      renderFlatItem={({ item }) => <InvestAmountView series={series} item={item} />}
      ListHeaderComponent={
        <View style={styles.head}>
          <Image source={images.bgCorvane} resizeMode="stretch" style={styles.ground} />
          <Text style={styles.title}>本年{series.word}投资金额</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {amount}
          </Text>
        </View>
      }
    />
  )
}

async function loadMonths({ pageToLoad, pageSize }: PageLoad) {
  const { rows } = await requestInvestmentList({ page: String(pageToLoad), rows: String(pageSize) })
  // The server's total is wrong, so the list loads pages until one is empty.
  return { total: Number.POSITIVE_INFINITY, rows }
}

const HEIGHT = (dimensions.sw * 140) / 375

const styles = StyleSheet.create({
  head: { width: dimensions.sw, height: HEIGHT, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: HEIGHT },
  title: { fontSize: 16, color: colors.white },
  amount: {
    fontSize: 32,
    lineHeight: 46,
    fontWeight: fontWeights.Semibold,
    color: colors.white,
    fontVariant: ['tabular-nums'],
  },
})
