/*
 * Turns a paged query into one of four views: loading, failed, empty, or a list drawn by the
 * caller. The states are checked in that order, and the first match returns. For content it
 * flattens the pages into rows and hands the caller the total, a refresh control, a footer and an
 * end-reached handler. The caller has to attach these to its own list, as nothing here scrolls.
 */
import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { useOnRefresh } from '@/platform/useOnRefresh'
import type { FooterType } from './footerType'
import { InfiniteQueryFooterView } from './InfiniteQueryFooterView'
import { KQRefreshControl, type KQRefreshControlProps } from './KQRefreshControl'
import { QueryEmptyFace, QueryErrorFace, type QueryFaceProps, QueryLoadingFace } from './QueryResultView'
import {
  caculateInfiniteQueryTotal,
  getInfiniteQueryFooterType,
  isWaiting,
  loadNextPage,
  type PagedQueryResult,
  pagedRows,
  type QueryPage,
} from './queryResult'

type Pages<Row> = { pages: QueryPage<Row>[] }

type ListContent<Row> = {
  total: QueryPage<Row>['total']
  items: Row[]
  refreshControl: ReactElement<KQRefreshControlProps>
  footerView: ReactNode
  onEndReached: () => void
}

type InfiniteQueryListContainerProps<Row> = QueryFaceProps & {
  result: PagedQueryResult<Row>
  /** Draws the list from these parts. */
  renderContent: (content: ListContent<Row>) => ReactNode
  /** Returns the content without the outer view. */
  plainContent?: boolean
  errorMessageDisabled?: boolean
  onEmptyPress?: (data: Pages<Row> | undefined) => void
  onErrorPress?: (error: unknown) => void
  renderEmptyView?: (data: Pages<Row> | undefined, face: ReactElement) => ReactNode
  renderErrorView?: (error: unknown, face: ReactElement) => ReactNode
  renderFooterView?: (footer: { isEmpty: boolean; footerType: FooterType; onFetchNextPage: () => void }) => ReactNode
}

export function InfiniteQueryListContainer<Row>(props: InfiniteQueryListContainerProps<Row>) {
  const { result, style, plain, renderEmptyView, renderErrorView, renderFooterView } = props
  const { status, data, error, isFetching, refetch } = result
  // This hook must stay above the early returns, because React needs the same hooks in the same
  // order on each render.
  const { refreshing, onRefresh } = useOnRefresh(refetch)

  // With `plain` the outer view stays in place with its style, but without a face in it.
  if (isWaiting(result)) return <View style={style}>{!plain && <QueryLoadingFace {...props} />}</View>
  if (status === 'error') {
    // The spread carries `result`, the error styles and `onErrorPress` to the face.
    const face = <QueryErrorFace {...props} />
    return <View style={style}>{!plain && (renderErrorView ? renderErrorView(error, face) : face)}</View>
  }
  const items = pagedRows(data)
  // Zero rows count as empty only when no fetch is running. With 0 rows and `isFetching` true this
  // is false, so the list is drawn without rows.
  const isEmpty = !isFetching && items.length === 0
  if (!data || isEmpty) {
    const face = <QueryEmptyFace {...props} onPress={() => props.onEmptyPress?.(data)} />
    return <View style={style}>{!plain && (renderEmptyView ? renderEmptyView(data, face) : face)}</View>
  }

  // Reaching the end and pressing the default footer share this one function, so a retry after an
  // error also goes through `loadNextPage`.
  const onFetchNextPage = () => void loadNextPage(result)
  const footerType = getInfiniteQueryFooterType(isEmpty, result)
  const content = props.renderContent({
    total: caculateInfiniteQueryTotal(data),
    items,
    refreshControl: <KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    footerView: renderFooterView ? (
      renderFooterView({ isEmpty, footerType, onFetchNextPage })
    ) : (
      <InfiniteQueryFooterView
        type={footerType}
        isEmpty={isEmpty}
        onDragLoadMorePress={onFetchNextPage}
        onErrorPress={onFetchNextPage}
      />
    ),
    onEndReached: onFetchNextPage,
  })
  // `plainContent` affects the content alone; the three faces above keep their outer view.
  return props.plainContent ? content : <View style={style}>{content}</View>
}
