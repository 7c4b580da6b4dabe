/*
 * Shows a fund's largest positions in two tables, first shares and then bonds. One request brings
 * both lists, each with a date of its own. A table appears only if its list has entries, and the
 * container shows its empty state when neither has any. Retrying from the empty or the error state
 * calls load, while pulling down goes through refresh.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { requestFundStockBondInfo } from '@/core/requests/funds'
import { useLoad } from '@/core/useLoad'
import { formatPercent } from '@/platform/formatters'
import { getPercentWithSymbol } from '@/platform/fundValues'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, stylez } from '@/res'
import { NameOverCode, type ReportColumn, ReportTable, ReportTitle } from './ReportTable'

/** A fund's ten largest positions in shares and in bonds. */
export function HoldFundRoute({ fundCode }: { fundCode: string }) {
  const { type, data, load, refresh } = useLoad(() => requestFundStockBondInfo({ fundCode }))
  const refreshControl = <KQRefreshControl {...useOnRefresh(refresh)} />
  // The defaults cover data that hasn't arrived and lists that are undefined, but not a list that
  // is null.
  const { stockList = [], bondList = [] } = data ?? {}
  // Emptiness counts only once the content is there. Before that both lists are empty too, and
  // without the check of the type the empty state would hide the loading and error states.
  const isEmpty = type === 'content' && stockList.length === 0 && bondList.length === 0
  return (
    <StatefulContainer type={isEmpty ? 'empty' : type} onEmptyPress={load} onErrorPress={load}>
      <ScrollView style={stylez.flex1} contentContainerStyle={styles.page} refreshControl={refreshControl}>
        {stockList.length > 0 && (
          <View style={styles.section}>
            <ReportTitle text="前十大重仓持股" date={data?.stockDate} />
            <ReportTable
              columns={stockColumns}
              rows={stockList.map(({ stockName, stockCode, riseFall, stockPercentToNav }) => [
                <NameOverCode key="name" name={stockName} code={stockCode} />,
                <Text key="change" style={[styles.change, (riseFall ?? 0) < 0 && styles.fall]}>
                  {getPercentWithSymbol(riseFall)}
                </Text>,
                formatPercent(stockPercentToNav),
              ])}
            />
          </View>
        )}
        {bondList.length > 0 && (
          <View style={styles.section}>
            <ReportTitle text="前十大重仓持债" date={data?.bondDate} />
            <ReportTable
              columns={bondColumns}
              rows={bondList.map(({ bondName, bondCode, bondPercentToNav }) => [
                <NameOverCode key="name" name={bondName} code={bondCode} />,
                formatPercent(bondPercentToNav),
              ])}
            />
          </View>
        )}
        <Text style={styles.note}>*基金的过往业绩不代表其未来表现，相关数据仅供参考，不构成投资建议。</Text>
      </ScrollView>
    </StatefulContainer>
  )
}

const stockColumns: ReportColumn[] = [
  { title: '股票名称/代码', part: 3 },
  { title: '涨跌幅', part: 2, align: 'right' },
  { title: '持仓占比', part: 2, align: 'right' },
]
/**
 * The cells of a row are matched to the columns by position, so a column added here needs a cell
 * at the same place in the rows above.
 */
const bondColumns: ReportColumn[] = [
  { title: '债券名称/代码', part: 1 },
  { title: '持仓占比', part: 1, align: 'right' },
]

/**
 * The change has the positive colour by default, and only a value below 0 gets the other one; 0
 * and a missing value keep the default. The note's negative margin takes back part of the space
 * under the last section: 48 - 32 leaves 16.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  section: { marginBottom: 48 },
  change: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: colors.positive },
  fall: { color: colors.negative },
  note: { marginTop: -32, paddingHorizontal: dimensions.h, fontSize: 12, lineHeight: 18, color: colors.subtitle },
})
