/*
 * Provides the common frame of the range lists: sort state, filter bar, and a list of cards with
 * handling of empty and failed results. A screen calls useRangeSort first, gives its `sort` to a
 * query, and then passes the whole sorting object and the query's result to RangeList. A filter
 * choice sets the state in the screen, which leads to a new query; nothing is sorted on the
 * device. RangeCards can also be used without the filter bar.
 */
import { FlashList } from '@shopify/flash-list'
import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '@/components/basics'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import type { QueryResult } from '@/components/lists/queryResult'
import { Scaffold } from '@/components/Scaffold'
import { FilterBar, type FilterOption } from '@/components/tabs/FilterBar'
import type { RangeSort } from '@/core/requests/manageRange'
import { colors, stylez } from '@/res'
import { firstSort, sortLists } from './codes'

/** The order of a list, with the filters that change it. The servers sort. */
export function useRangeSort(rules: FilterOption[]) {
  // The initializer runs on the first render alone, so rules that change later reach the filter
  // bar but don't reset the sort. The rules mustn't be empty, because firstSort reads the first
  // one.
  const [sort, setSort] = useState(() => firstSort(rules))
  return { rules, sort, setSort }
}

type RangeListProps<Row> = {
  title: string
  /**
   * Must be the object whose `sort` went into the query for `result`; otherwise the filters and
   * the rows disagree.
   */
  sorting: ReturnType<typeof useRangeSort>
  result: QueryResult<Row[]>
  /** Tells which entries the list holds. */
  note?: string
  renderRow: (row: Row) => ReactElement
}

export function RangeList<Row extends { id: string }>({ title, sorting, ...cards }: RangeListProps<Row>) {
  // A filter reports one field at a time, so the other is kept by the spread. Choosing '2' for
  // sortOrder turns { sortRule: '1', sortOrder: '1' } into { sortRule: '1', sortOrder: '2' }.
  const { rules, sort, setSort } = sorting
  return (
    <Scaffold titleBar={{ title, bottomLine: true }}>
      <FilterBar
        lists={sortLists(rules)}
        onChange={(field: keyof RangeSort, value) => setSort({ ...sort, [field]: value })}
      >
        <RangeCards {...cards} />
      </FilterBar>
    </Scaffold>
  )
}

/**
 * Picked from RangeListProps, so RangeList can hand on its remaining props unchanged. A new prop
 * for the cards must be added to both types.
 */
type RangeCardsProps<Row> = Pick<RangeListProps<Row>, 'result' | 'note' | 'renderRow'>

/**
 * Keys join id and index, so an id that occurs twice still gives unique keys, such as 7.0 and 7.3.
 * Without a note, a header of height 10 keeps the first card off the top edge.
 */
export function RangeCards<Row extends { id: string }>({ result, note, renderRow }: RangeCardsProps<Row>) {
  // Added as padding inside the scrolled content, so the last card can be scrolled clear of the
  // bottom inset while the list itself fills the screen.
  const { bottom } = useSafeAreaInsets()
  return (
    <QueryListContainer
      style={stylez.flex1_bgBackground}
      emptyStyle={stylez.flex1}
      errorStyle={stylez.flex1}
      result={result}
      isEmpty={(rows) => rows.length === 0}
      renderContent={({ data, refreshControl }) => (
        <FlashList
          data={data}
          refreshControl={refreshControl}
          keyExtractor={({ id }, index) => `${id}.${index}`}
          ListHeaderComponent={note ? <Text style={styles.note}>{note}</Text> : <View style={styles.space} />}
          renderItem={({ item }) => renderRow(item)}
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  note: { height: 36, fontSize: 12, lineHeight: 36, color: colors.contentLight, textAlign: 'center' },
  space: { height: 10 },
})
