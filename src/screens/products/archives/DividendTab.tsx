/*
 * Lists a fund's dividends page by page, with the record date, the payment date and the amount
 * paid for ten units. The column titles stand outside the list, so they stay in place while it
 * scrolls; they share the row and cell styles with the items, which keeps the three columns
 * aligned.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { requestFundDividendInfo } from '@/core/requests/fundArchives'
import { toFixedDecimals } from '@/platform/formatters'
import { colors } from '@/res'

export function DividendRoute({ fundCode }: { fundCode: string }) {
  // LoadMoreList decides which page it needs and how long it is; both numbers are turned into text
  // for the request.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestFundDividendInfo({ fundCode, currPage: String(pageToLoad), pageSize: String(pageSize) })
  return (
    <>
      <View style={[styles.row, styles.header]}>
        {['权益登记日', '分红发放日', '发放方式'].map((title) => (
          <Text key={title} style={[styles.cell, styles.title]}>
            {title}
          </Text>
        ))}
      </View>
      <LoadMoreList
        pageSize={20}
        onLoad={load}
        ItemSeparatorComponent={Separator}
        renderFlatItem={({ item: { recordDate, payDate, unitDividendAmount } }) => (
          <View style={styles.row}>
            <Text style={styles.cell}>{recordDate}</Text>
            <Text style={styles.cell}>{payDate}</Text>
            <Text style={styles.cell}>10份派{toFixedDecimals(unitDividendAmount, 4)}元</Text>
          </View>
        )}
      />
    </>
  )
}

/**
 * Defined outside the component so that its identity stays the same between renders. An inline
 * component would be a new type each time, and React would mount the separators anew.
 */
const Separator = () => <Divider wingHorizontal={20} />

const styles = StyleSheet.create({
  header: { backgroundColor: colors.background },
  row: { flexDirection: 'row', alignItems: 'center', height: 46 },
  cell: { flex: 1, fontSize: 13, fontVariant: ['tabular-nums'], textAlign: 'center', color: colors.title },
  title: { color: colors.contentLight },
})
