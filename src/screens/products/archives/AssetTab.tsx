/*
 * Shows what a fund's assets consist of: a ring chart and a table by kind, then a table by
 * industry. One request brings both parts, and pulling down runs it again through refresh. The
 * ring and the first table are built from the same list in the same order, and colorAt turns a
 * position into a colour, so the squares in the table serve as the ring's legend. Sorting or
 * filtering only one of them would break that match.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { ScrollView, Text } from '@/components/basics'
import { ringArcs } from '@/components/charts/ringArcs'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { type FundAssetRow, requestFundAssetInfo } from '@/core/requests/funds'
import { useLoad } from '@/core/useLoad'
import { formatMoney, formatPercent } from '@/platform/formatters'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, stylez } from '@/res'
import { type ReportColumn, ReportTable, ReportTitle } from './ReportTable'

/** A fund's assets by kind and by industry. */
export function AssetRoute({ fundCode }: { fundCode: string }) {
  const { type, data, load, refresh } = useLoad(() => requestFundAssetInfo({ fundCode }))
  const refreshControl = <KQRefreshControl {...useOnRefresh(refresh)} />
  // The empty list lets the page be built before data has arrived, or when the answer has no
  // assetDist.
  const assets = data?.assetDist?.assetList ?? []
  // The longest name sets one width for the legends in all rows, so that the squares line up
  // although the column is centred. A character takes 14, the font size, and 16 more cover the
  // square of 8, the gap of 6 and 2 to spare: four characters give 72. Without assets this is
  // -Infinity, which does no harm because the width is read only inside a row.
  const longestName = Math.max(...assets.map(({ industryType }) => industryType.length))
  return (
    <StatefulContainer type={type} onErrorPress={load}>
      <ScrollView style={stylez.flex1} contentContainerStyle={styles.page} refreshControl={refreshControl}>
        <ReportTitle text="资产分布" date={data?.assetDist?.assertDate} />
        <AssetRing assets={assets} />
        <ReportTable
          columns={assetColumns}
          rows={assets.map(({ industryType, prtValue, prtToNav }, index) => [
            <View key="name" style={[styles.legend, { width: 14 * longestName + 16 }]}>
              <View style={[styles.square, { backgroundColor: colorAt(index) }]} />
              <Text style={styles.legendText}>{industryType}</Text>
            </View>,
            formatMoney(prtValue),
            formatPercent(prtToNav),
          ])}
        />
        <Text style={styles.note}>占净值比例，是占基金净资产比例。</Text>
        <Text style={styles.note}>
          友情提示：如果出现各资产总和占净值比例超过100%的现象，一般是由于基金在运行过程中存在负债，如存在应付账款或债券质押杠杆交易等情况。
        </Text>
        <View style={styles.industries}>
          <ReportTitle text="行业配置" date={data?.industryConf?.industryDate} />
          <ReportTable
            columns={industryColumns}
            rows={(data?.industryConf?.industryList ?? []).map(
              ({ industryName, industryValue, industryPercentToNav }) => [
                industryName,
                formatMoney(industryValue),
                formatPercent(industryPercentToNav),
              ],
            )}
          />
        </View>
      </ScrollView>
    </StatefulContainer>
  )
}

const SIZE = 150
const RADIUS = SIZE / 2
/** The hole takes 70 percent of the radius. */
const STROKE = RADIUS * 0.3

/**
 * A stroke is drawn half to each side of its path, so the path runs half a stroke inside the edge.
 * With a radius of 75 and a stroke of 22.5 it lies at 63.75, and the ring covers 52.5 to 75
 * without being cut off by the picture.
 */
function AssetRing({ assets }: { assets: FundAssetRow[] }) {
  // A missing or negative value counts as 0, since an arc can't have a negative share. The colour
  // is fixed here by position and travels with the part.
  const parts = assets.map(({ prtValue }, index) => ({ value: Math.max(0, prtValue ?? 0), color: colorAt(index) }))
  return (
    <Svg width={SIZE} height={SIZE} style={styles.ring}>
      {ringArcs(parts, { x: RADIUS, y: RADIUS }, RADIUS - STROKE / 2).map(({ d, color }, index) => (
        <Path key={index} d={d} stroke={color} strokeWidth={STROKE} fill="none" />
      ))}
    </Svg>
  )
}

const ringColors = ['#e53935', '#fb8c00', '#64b5f6', '#81c784'] as const
/**
 * Positions from 4 on repeat the last colour, so the fifth kind looks like the fourth.
 */
const colorAt = (index: number) => ringColors[index] ?? ringColors[3]

const assetColumns: ReportColumn[] = [
  { title: '类别', part: 3, align: 'center' },
  { title: '市值(万元)', part: 3, align: 'center' },
  { title: '占净值比例', part: 2, align: 'center' },
]
const industryColumns: ReportColumn[] = [
  { title: '行业类别', part: 3 },
  { title: '市值(万元)', part: 2, align: 'right' },
  { title: '占净值比例', part: 2, align: 'right' },
]

const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  ring: { alignSelf: 'center', marginVertical: 12 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  square: { width: 8, height: 8 },
  legendText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  note: { marginTop: 10, paddingHorizontal: dimensions.h, fontSize: 12, lineHeight: 18, color: colors.subtitle },
  industries: { marginTop: 48 },
})
