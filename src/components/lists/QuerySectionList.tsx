/*
 * Shows the rows of a query in a `SectionList`, plain or animated as `useQueryList` decides.
 */
import type { Ref } from 'react'
import { SectionList, type SectionListProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { type QueryListProps, useQueryList } from './useQueryList'

type QuerySectionListProps<Row> = QueryListProps<Row> &
  Omit<SectionListProps<Row>, 'sections' | keyof QueryListProps<Row>> & { ref?: Ref<SectionList<Row>> }

/**
 * Created once, outside the component: a new component type on each render would make React
 * remount the list.
 */
const AnimatedSectionList = Animated.createAnimatedComponent(SectionList)

/** A list with all rows in one section, below one header. */
export function QuerySectionList<Row>(props: QuerySectionListProps<Row>) {
  const { rows, animated, listProps, renderFooter } = useQueryList(props)
  const List = (animated ? AnimatedSectionList : SectionList) as typeof SectionList
  // The section exists even with no rows, so its header still shows.
  return <List {...listProps} sections={[{ data: rows }]} ListFooterComponent={renderFooter(rows.length === 0)} />
}
