import { isNoFundAccount } from '@/core/http/errors'
import { texts } from '@/res'
import type { FooterType } from './footerType'

/** The part of a query that its views need. "pending" means that there is no data, whether or not the query may run. */
export type QueryResult<Data> = {
  status: 'pending' | 'error' | 'success'
  data: Data | undefined
  error: unknown
  isFetching: boolean
  refetch: () => Promise<unknown>
}

/**
 * True if there is nothing to show yet. This includes a new attempt after an error, because a tap on the error would
 * otherwise seem to do nothing.
 */
export const isWaiting = ({ status, isFetching }: Pick<QueryResult<unknown>, 'status' | 'isFetching'>) =>
  status === 'pending' || (status === 'error' && isFetching)

export type QueryPage<Row> = { total?: number | string | null; rows?: Row[] | null }

export type PagedQueryResult<Row> = QueryResult<{ pages: QueryPage<Row>[] }> & {
  hasNextPage: boolean
  fetchNextPage: (options?: { cancelRefetch: boolean }) => Promise<{
    data: { pages: unknown[] } | undefined
    hasNextPage: boolean
    isError: boolean
  }>
}

/** A list may report its end twice before it is drawn again. A second request would cancel the first one. */
export async function loadNextPage({ data, hasNextPage, fetchNextPage }: PagedQueryResult<unknown>) {
  if (!hasNextPage) return
  const fetchOnce = () => fetchNextPage({ cancelRefetch: false })
  const fetched = await fetchOnce()
  // The list was being refreshed, which has brought the same pages as before. It won't report this end again, so the
  // next page is loaded now.
  const isSameEnd = !fetched.isError && fetched.hasNextPage && fetched.data?.pages.length === data?.pages.length
  if (isSameEnd) await fetchOnce()
}

export function queryErrorText(message: string | null): string {
  return isNoFundAccount(message) ? texts.defaultNoData : withReloadHint(message ?? texts.networkErrorToReload)
}

/** The servers' error messages don't say that a touch loads the data again, so this adds it. */
export const withReloadHint = (text: string) => (/点击/.test(text) ? text : `${text}\n点击重新加载`)

export function pagedRows<Row>(data: { pages: QueryPage<Row>[] } | undefined): Row[] {
  return data?.pages.flatMap((page) => page.rows ?? []) ?? []
}

export function caculateInfiniteQueryTotal(data: { pages: QueryPage<unknown>[] } | null | undefined) {
  return data?.pages.at(-1)?.total || data?.pages[0]?.total
}

export function getInfiniteQueryFooterType(
  isEmpty: boolean,
  { status, isFetching, hasNextPage }: Pick<PagedQueryResult<unknown>, 'status' | 'isFetching' | 'hasNextPage'>,
): FooterType {
  if (status === 'pending' || isFetching) return 'loading'
  if (status === 'error') return 'error'
  if (isEmpty) return 'none'
  return hasNextPage ? 'dragToLoadMore' : 'done'
}
