/*
 * Lays out the page of a money-market fund from top to bottom: reasons, name, figures, chart and
 * archives. The detail record is spread into the sections, each of which picks the fields it
 * needs, while code, name and navigation are handed over separately. The figures use the shared
 * parts from FundInfo, with the income per ten thousand units and the seven-day yield in the
 * places of the large figures.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { FundDetailRecord } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { getColorByValue } from '@/platform/fundValues'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { ArchivesView } from './ArchivesView'
import { CurrencyFundChart } from './charts/CurrencyFundChart'
import { Figure, FigureRow, FundRating, FundTags, NameBlock, withDate } from './FundInfo'
import type { FundViewProps } from './NormalFundView'

/** The page of a money-market fund, which has a yield in place of a price. */
export function CurrencyFundView({ detail, fundCode, fundName, status, navigation }: FundViewProps) {
  return (
    <View style={styles.body}>
      <DetailHeaderView {...detail} />
      <NameBlock {...{ fundName, fundCode, status }} />
      <Divider />
      <FundInfoView {...detail} />
      <Divider size="middle" />
      <CurrencyFundChart {...{ fundCode, fundName, navigation }} />
      <Divider size="middle" />
      <ArchivesView {...detail} fundCode={fundCode} navigation={navigation} />
      <Divider size="middle" />
    </View>
  )
}

/** The reasons to recommend the fund. */
function DetailHeaderView({ reasons, fundType }: FundDetailRecord) {
  // Without reasons the whole band is left out, its title and padding included.
  if (reasons.length === 0) return null
  // The gradient runs from left to right, as only x changes between start and end. At most two
  // reasons are shown, one line each; a third is dropped. They are keyed by their text, so the two
  // must differ. The type is converted to a number before the comparison, so '4' and 4 both bring
  // the title.
  return (
    <LinearGradient colors={gradients.primary} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
      {Number(fundType) === 4 && <Text style={styles.bandTitle}>基金精选 | 入选理由</Text>}
      {reasons.slice(0, 2).map((reason) => (
        <View key={reason} style={styles.reason}>
          <Image source={images.icFundHeadTopIcon} tintColor={colors.title} style={styles.reasonIcon} />
          <Text numberOfLines={1} style={styles.reasonText}>
            {reason}
          </Text>
        </View>
      ))}
    </LinearGradient>
  )
}

/**
 * The caller spreads the record, so the props as a whole are the record again and can be spread on
 * to FundRating and FundTags.
 */
function FundInfoView(detail: FundDetailRecord) {
  // The yield is already in percent: 1.2345 is shown as "1.2345%", without multiplying by 100.
  const { fundNewestNetValue, fundNewestNetValueDate, moneyFundSevenDayAnnualProfit: sevenDays } = detail
  // A null yield gets no unit, so the text for a missing value doesn't end in a percent sign. Zero
  // isn't null and keeps the sign. The second row has a fixed text on the left, where this page
  // has no estimate to show.
  return (
    <View style={styles.card}>
      <FigureRow
        left={
          <Figure
            label={withDate('每万份收益', fundNewestNetValueDate)}
            value={toFixedDecimals(fundNewestNetValue, 4)}
            isLarge
          />
        }
        right={
          <Figure
            label="七日年化收益率"
            value={toFixedDecimals(sevenDays, 4)}
            unit={sevenDays === null ? undefined : '%'}
            color={getColorByValue(sevenDays)}
            isLarge
          />
        }
      />
      <FigureRow left={<Text style={styles.estimate}>暂无估值</Text>} right={<FundRating {...detail} />} />
      <FundTags {...detail} />
    </View>
  )
}

const styles = StyleSheet.create({
  body: { width: dimensions.sw, backgroundColor: colors.white },
  band: { padding: dimensions.h, gap: 6 },
  bandTitle: { marginBottom: 6, fontSize: 14, fontWeight: fontWeights.Semibold, color: colors.title },
  reason: { flexDirection: 'row', alignItems: 'center' },
  reasonIcon: { width: 16, height: 16, marginRight: 8 },
  reasonText: { flex: 1, fontSize: 14, color: colors.title },
  card: { paddingHorizontal: dimensions.h, paddingVertical: 16 },
  estimate: { fontSize: 13, color: colors.contentLight },
})
