/*
 * Shows the rows of a query in React Native's `FlatList`, or in Reanimated's version of it when
 * `useQueryList` returns `animated`.
 */
import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { type QueryListProps, useQueryList } from './useQueryList'

type QueryFlatListProps<Row> = QueryListProps<Row> &
  Omit<FlatListProps<Row>, 'data' | keyof QueryListProps<Row>> & { ref?: Ref<FlatList<Row>> }

export function QueryFlatList<Row>(props: QueryFlatListProps<Row>) {
  const { rows, animated, listProps, renderFooter } = useQueryList(props)
  const List = (animated ? Animated.FlatList : FlatList) as typeof FlatList
  // `data` and the footer come after the spread, so `listProps` can't replace them.
  return <List {...listProps} data={rows} ListFooterComponent={renderFooter(rows.length === 0)} />
}
