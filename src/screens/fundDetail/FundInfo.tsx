/*
 * Supplies the building blocks for the top of a fund's page: the name, labelled figures in two
 * columns, the rating and a line of tags. Figure displays finished text, so callers format numbers
 * first, for instance with `riseOf`, whose result has the names of Figure's props and can be
 * spread into it. FigureRow only places what it is given, so a rating or plain text can stand
 * beside a figure.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { FundDetailRecord } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { getFundRiskLevelTyp } from '@/platform/fundCodes'
import { getColorByValue, getFundTypeName, getPercentWithSymbol } from '@/platform/fundValues'
import { colors, dimensions, fontWeights } from '@/res'
import { MOST_STARS, NOT_RATED, RatingBarView } from './RatingBarView'

/** Parts of the card at the top of a fund's page. */

export function NameBlock({ fundName, fundCode, status }: { fundName: string; fundCode: string; status: string }) {
  // The code is nested in the name's text and wraps along with it. An empty status adds no line.
  return (
    <View style={styles.names}>
      <Text style={styles.name}>
        {fundName}
        <Text style={styles.code}>({fundCode})</Text>
      </Text>
      {status !== '' && <Text style={styles.status}>{status}</Text>}
    </View>
  )
}

type FigureProps = { label: string; value: string; color?: string; unit?: string; isLarge?: boolean }

/**
 * The colour is applied last, so it overrides the one in `styles.value`; undefined falls back to
 * the title colour.
 */
export function Figure({ label, value, unit, color = colors.title, isLarge = false }: FigureProps) {
  // The unit sits inside the value's text, so both shrink together to stay on one line.
  return (
    <View>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, isLarge && styles.large, { color }]}>
        {value}
        {unit !== undefined && <Text style={styles.unit}>{unit}</Text>}
      </Text>
    </View>
  )
}

/**
 * The right column is fixed at 140 and the left takes the rest, so the right-hand parts line up
 * from row to row.
 */
export function FigureRow({ left, right }: { left: ReactNode; right: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.left}>{left}</View>
      <View style={styles.right}>{right}</View>
    </View>
  )
}

export function FundRating({ fundStarLevel }: Pick<FundDetailRecord, 'fundStarLevel'>) {
  // Null and levels from NOT_RATED upwards count as unrated. A level above MOST_STARS but below
  // NOT_RATED gets the label of a rated fund without a bar, since the bar is drawn only up to
  // MOST_STARS.
  const isRated = fundStarLevel !== null && fundStarLevel < NOT_RATED
  return (
    <View>
      <Text style={styles.label}>{isRated ? '综合评级' : '暂无评级'}</Text>
      {isRated && fundStarLevel <= MOST_STARS && <RatingBarView fundGrade={fundStarLevel} />}
    </View>
  )
}

/** Adds the day of a figure, if it is known: "规模(2026-11-09)". */
export const withDate = (label: string, date: string) => (date ? `${label}(${date})` : label)

/** The value and colour of a return in percent, for `Figure`. */
export const riseOf = (value: number | null | undefined, decimals?: number) => ({
  value: getPercentWithSymbol(value, decimals),
  color: getColorByValue(value),
})

export function FundTags({ riskLevel, fundType, fundAssetAmount, fundAssetAmountDate }: FundDetailRecord) {
  // Converts to units of 亿 (1e8): 1234000000 becomes "12.34亿". Null gives an empty text, so only
  // the label remains, while an amount of zero still gets a figure.
  const size = fundAssetAmount === null ? '' : `${toFixedDecimals(fundAssetAmount / 1e8, 2)}亿`
  // The two tags keep their natural width and the size takes what is left, shrinking its font if a
  // date makes it long.
  return (
    <View style={styles.tags}>
      <Text style={styles.tag}>{getFundRiskLevelTyp(riskLevel)}</Text>
      <Text style={styles.tag}>{getFundTypeName(Number(fundType))}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.size}>
        {withDate('规模', fundAssetAmountDate)} {size}
      </Text>
    </View>
  )
}

/**
 * `large` raises the line height with the font, from 20/28 to 28/36, so big figures aren't
 * clipped. Tabular digits are equally wide, which keeps numbers aligned.
 */
const styles = StyleSheet.create({
  names: { paddingHorizontal: dimensions.h, paddingVertical: 16, backgroundColor: colors.white },
  name: { fontSize: 18, lineHeight: 26, fontWeight: fontWeights.Semibold, color: colors.title },
  code: { fontWeight: fontWeights.Regular },
  status: { marginTop: 4, fontSize: 13, color: colors.contentLight },
  row: { flexDirection: 'row', marginBottom: 16 },
  left: { flex: 1 },
  right: { width: 140 },
  label: { marginBottom: 4, fontSize: 13, color: colors.contentLight, fontVariant: ['tabular-nums'] },
  value: {
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  large: { fontSize: 28, lineHeight: 36 },
  unit: { fontSize: 14 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    fontSize: 13,
    color: colors.primary,
    backgroundColor: '#F5F7FF',
    borderRadius: 2,
    overflow: 'hidden',
  },
  size: { flex: 1, fontSize: 13, color: colors.contentLight, fontVariant: ['tabular-nums'] },
})
