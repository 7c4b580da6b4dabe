import type { ComponentProps, ReactElement, ReactNode, Ref } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { EmptyView, type EmptyViewHandle } from './EmptyView'
import { InfiniteQueryFooterView } from './InfiniteQueryFooterView'
import { KQRefreshControl } from './KQRefreshControl'
import { DEFAUTL_QUERY_END_REACHED_THRESHOLD, getMatchedFooterMoreType } from './queryListRules'
import { loadNextPage, type PagedQueryResult, pagedRows } from './queryResult'

/** The properties that the three query lists share. All others are passed to the list view. */
export type QueryListProps<Row> = {
  result: PagedQueryResult<Row>
  /** Keeps the list empty. */
  pending?: boolean
  /** Allows scroll handlers that run on the UI thread. */
  animated?: boolean
  disableInnerRefreshControl?: boolean
  emptyIcon?: ComponentProps<typeof EmptyView>['emptyIcon']
  emptyText?: string
  onEmptyPress?: () => void
  footerMoreTopDivider?: ReactNode
  footerMoreStyle?: StyleProp<ViewStyle>
  footerMoreDoneTextStyle?: StyleProp<TextStyle>
  footerMoreDoneText?: string
  /** Shown between the empty view and the footer line. */
  ListFooterComponent?: ReactElement | null
  /** Called instead of loading the next page. */
  onEndReached?: () => void
}

/** Combines the properties of a query list: its rows, the defaults, the caller's properties and the footer. */
export function useQueryList<Row, Rest extends object>(props: QueryListProps<Row> & Rest) {
  const {
    result,
    pending = false,
    animated = false,
    disableInnerRefreshControl,
    emptyIcon,
    emptyText,
    onEmptyPress,
    footerMoreTopDivider,
    footerMoreStyle,
    footerMoreDoneTextStyle,
    footerMoreDoneText,
    ListFooterComponent,
    onEndReached,
    ...listProps
  } = props
  const { data, isFetching, hasNextPage, refetch } = result
  const { refreshing, onRefresh } = useOnRefresh(refetch)
  const rows = pending ? [] : pagedRows(data)

  const loadMore = () => void loadNextPage(result)
  // Without a next page, it was the first page or a refresh that failed.
  const retry = () => void (hasNextPage ? loadNextPage(result) : refetch())

  const renderFooter = (isListEmpty: boolean, emptyView?: Ref<EmptyViewHandle>) => {
    const isEmpty = isListEmpty && result.status === 'success' && !isFetching
    return (
      <View>
        <EmptyView
          ref={emptyView}
          isEmpty={isEmpty}
          emptyIcon={emptyIcon}
          emptyText={emptyText}
          onPress={onEmptyPress}
        />
        {ListFooterComponent}
        {footerMoreTopDivider}
        <InfiniteQueryFooterView
          type={getMatchedFooterMoreType(pending, isEmpty, result)}
          isEmpty={isListEmpty}
          doneText={footerMoreDoneText}
          doneTextStyle={footerMoreDoneTextStyle}
          style={footerMoreStyle}
          onDragLoadMorePress={loadMore}
          onErrorPress={retry}
        />
      </View>
    )
  }

  return {
    rows,
    animated,
    renderFooter,
    /** The caller's threshold and refresh control override the defaults. */
    listProps: {
      onEndReachedThreshold: DEFAUTL_QUERY_END_REACHED_THRESHOLD,
      refreshControl: disableInnerRefreshControl ? undefined : (
        <KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />
      ),
      ...listProps,
      onEndReached: onEndReached ?? loadMore,
    },
  }
}
