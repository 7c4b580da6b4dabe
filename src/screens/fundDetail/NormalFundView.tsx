/*
 * Lays out a fund's page from top to bottom: name, figures, chart, performance, archives. Nearly
 * everything is read from one detail record that the caller has loaded; the figures card alone
 * asks for the one-year ratio itself, by fund code. The chart's period, result and callbacks
 * belong to the caller and only pass through here, so the same state can also feed a second chart
 * elsewhere.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { Navigation } from '@/core/navigation'
import { type FundDetailRecord, useQuerySingleFundYearRatio } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { colors, dimensions, images } from '@/res'
import { ArchivesView } from './ArchivesView'
import { NormalFundChart, type NormalFundChartProps } from './charts/NormalFundChart'
import { Figure, FigureRow, FundRating, FundTags, NameBlock, riseOf, withDate } from './FundInfo'
import { PerformanceView } from './performance/PerformanceView'
import { SectionTitle } from './SectionTitle'

/**
 * The detail must be loaded before a view with these props is rendered, since its fields are read
 * without a check for null.
 */
export type FundViewProps = {
  detail: FundDetailRecord
  fundCode: string
  fundName: string
  /** Tells whether it can be bought and sold at the moment. */
  status: string
  navigation: Navigation
}

/**
 * The fundType is left out of the chart's props because the view takes it from the detail. Chart,
 * performance list and page therefore work with the same type.
 */
type NormalFundViewProps = FundViewProps & {
  chart: Omit<NormalFundChartProps, 'fundType'> & { onChartFullPress: () => void }
}

/** The page of a fund with a price. */
export function NormalFundView({ detail, fundCode, fundName, status, navigation, chart }: NormalFundViewProps) {
  const { fundType } = detail
  return (
    <View style={styles.body}>
      <NameBlock {...{ fundName, fundCode, status }} />
      <Divider />
      <FundInfoView detail={detail} fundCode={fundCode} />
      <Divider size="middle" />
      <SectionTitle text="产品业绩" />
      <NormalFundChart {...chart} fundType={fundType} />
      <Divider size="middle" />
      <PerformanceView {...{ fundCode, fundName, fundType, navigation }} />
      <Divider size="middle" />
      <ArchivesView {...detail} fundCode={fundCode} navigation={navigation} />
      <Divider size="middle" />
    </View>
  )
}

/**
 * The card does not wait for the one-year ratio: that figure is handed to riseOf in whatever state
 * the query is, while the others come straight from the detail. A news item without a title gets a
 * general heading instead, and the headline is cut to one line to fit the strip's fixed height.
 */
function FundInfoView({ detail, fundCode }: Pick<FundViewProps, 'detail' | 'fundCode'>) {
  const { fundDailyUpAndDown, fundNewestNetValue, fundNewestNetValueDate, newsInfo } = detail
  const { data: yearRatio } = useQuerySingleFundYearRatio(fundCode)
  return (
    <View style={styles.card}>
      <FigureRow
        left={<Figure label="日涨跌幅" {...riseOf(fundDailyUpAndDown)} isLarge />}
        right={
          <Figure
            label={withDate('最新净值', fundNewestNetValueDate)}
            value={toFixedDecimals(fundNewestNetValue, 4)}
            isLarge
          />
        }
      />
      <FigureRow
        left={<Figure label="近1年涨跌幅" {...riseOf(yearRatio)} />}
        right={<FundRating fundStarLevel={detail.fundStarLevel} />}
      />
      <FundTags {...detail} />
      {newsInfo.newContent !== '' && (
        <View style={styles.news}>
          <Image source={images.icFundDetailZixun} style={styles.newsIcon} />
          <Text numberOfLines={1} style={styles.newsText}>
            <Text style={styles.newsTitle}>{newsInfo.newTitle || '市场快讯'}：</Text>
            {newsInfo.newContent}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * In the card, paddingVertical overrides padding at the top and bottom, so dimensions.h applies to
 * the sides alone. The news text needs flex: 1 to take the width left by the icon and be cut off
 * there.
 */
const styles = StyleSheet.create({
  body: { width: dimensions.sw, backgroundColor: colors.white },
  card: { padding: dimensions.h, paddingVertical: 16 },
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 16,
    paddingHorizontal: 10,
    height: 36,
    borderRadius: 4,
    backgroundColor: colors.background,
  },
  newsIcon: { width: 16, height: 16, marginRight: 8 },
  newsText: { flex: 1, fontSize: 13, color: colors.contentLight },
  newsTitle: { color: colors.title },
})
