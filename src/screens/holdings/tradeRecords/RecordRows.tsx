/*
 * Draws a complete set of records as a scrolling list with dividers, pull to refresh, a view for
 * no rows and an optional footer.
 */
import type { ReactElement } from 'react'
import { FlatList } from 'react-native'
import { Divider } from '@/components/Divider'
import { Empty } from '@/components/lists/Empty'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { useOnRefresh } from '@/platform/useOnRefresh'

/** The option that filters nothing. */
export const ALL = { title: '全部', value: '' }

type RecordRowsProps<Row> = {
  rows: Row[]
  /**
   * Rows are keyed by their index, so state held inside a row would stay with the position, not
   * the record, after a refresh.
   */
  renderRow: (row: Row) => ReactElement
  /**
   * The resolved value doesn't matter, so a query's refetch fits as well as a plain reload.
   */
  refresh: () => Promise<unknown>
  footer?: ReactElement
}

/** A list of records that the server sends without pages. */
export function RecordRows<Row>({ rows, renderRow, refresh, footer }: RecordRowsProps<Row>) {
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  return (
    <FlatList
      data={rows}
      renderItem={({ item }) => renderRow(item)}
      keyExtractor={(_row, index) => String(index)}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={Empty}
      ListFooterComponent={footer}
      refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  )
}
