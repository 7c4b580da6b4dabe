/*
 * Shows a fund's history as a table that loads twenty rows at a time. The screen using it supplies
 * the request and turns each day into cells, while LoadMoreList asks for pages through load and
 * draws the rows. The column titles stay away until the first page has brought a row.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { FundNavPoint } from '@/core/requests/funds'
import type { Page } from '@/core/requests/requestData'
import { colors } from '@/res'
import type { FundHistoryParams } from './fundHistoryRoutes'

type FundHistoryListProps = {
  fund: FundHistoryParams
  subTitle: string
  /**
   * One title for each cell that cellsOf returns, in the same order. The titles line up with the
   * rows because both are drawn by Row with the same flex values.
   */
  columns: string[]
  request: (params: { fundCode: string; pageNo: string; pageSize: string }) => Promise<Page<FundNavPoint>>
  cellsOf: (day: FundNavPoint) => ReactNode[]
}

/** A fund's values day by day, the newest first. */
export function FundHistoryList({ fund, subTitle, columns, request, cellsOf }: FundHistoryListProps) {
  const [hasRows, setHasRows] = useState(false)
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const pageNo = String(pageToLoad)
    const page = await request({ fundCode: fund.fundCode, pageNo, pageSize: String(pageSize) })
    // The first page alone decides about the titles: a later page that comes back empty must not
    // take them away. If the request fails, this line isn't reached, the titles stay as they were
    // and the error goes on to LoadMoreList.
    if (pageToLoad === 1) setHasRows(page.rows.length > 0)
    return page
  }
  return (
    <Scaffold titleBar={{ title: fund.fundName, subTitle }}>
      {hasRows && <Row cells={columns} textStyle={styles.title} isShaded />}
      <LoadMoreList
        pageSize={20}
        onLoad={load}
        keyExtractor={({ subDate }, index) => `${index}${subDate}`}
        renderFlatItem={({ item, index }) => <Row cells={cellsOf(item)} isShaded={index % 2 === 1} />}
      />
    </Scaffold>
  )
}

type RowProps = { cells: ReactNode[]; isShaded: boolean; textStyle?: object }

/**
 * The first cell is aligned left and a little wider, the last is aligned right and those between
 * are centred. With four columns the first gets 1.2 of 4.2 parts, about 29% of the space inside
 * the padding.
 */
function Row({ cells, isShaded, textStyle }: RowProps) {
  return (
    <View style={[styles.row, isShaded && styles.shaded]}>
      {cells.map((cell, index) => (
        <Text
          key={index}
          numberOfLines={1}
          style={[
            styles.cell,
            index === 0 ? styles.first : index === cells.length - 1 ? styles.last : styles.middle,
            textStyle,
          ]}
        >
          {cell}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 10, minHeight: 44 },
  shaded: { backgroundColor: colors.background },
  title: { fontSize: 13, color: colors.contentLight },
  cell: { flex: 1, fontSize: 15, color: colors.title, fontVariant: ['tabular-nums'] },
  first: { flex: 1.2, textAlign: 'left' },
  middle: { textAlign: 'center' },
  last: { textAlign: 'right' },
})
