/*
 * Adds pull-to-refresh to `QueryResultView` by building a refresh control from the query's
 * `refetch` and handing it to the content together with the data.
 */
import type { ReactElement, ReactNode } from 'react'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { stylez } from '@/res'
import { KQRefreshControl, type KQRefreshControlProps } from './KQRefreshControl'
import { QueryResultView, type QueryResultViewProps } from './QueryResultView'

type QueryListContainerProps<Data> = Omit<QueryResultViewProps<Data>, 'renderContent'> & {
  /** The content must pass the refresh control to its scroll view. */
  renderContent: (content: {
    data: NonNullable<Data>
    refreshControl: ReactElement<KQRefreshControlProps>
  }) => ReactNode
}

export function QueryListContainer<Data>({ renderContent, ...props }: QueryListContainerProps<Data>) {
  const { refreshing, onRefresh } = useOnRefresh(props.result.refetch)
  const refreshControl = <KQRefreshControl style={stylez.bgTransparent} refreshing={refreshing} onRefresh={onRefresh} />
  // The control reaches the screen only through `renderContent`, so the loading, empty and error
  // faces don't have it.
  return <QueryResultView {...props} renderContent={(data) => renderContent({ data, refreshControl })} />
}
