import { texts } from '@/res'
import type { FooterType } from './footerType'

/** What the query views read of a query. "pending" is a query without data, whether or not it may run yet. */
export type QueryResult<Data> = {
  status: 'pending' | 'error' | 'success'
  data: Data | undefined
  error: unknown
  isFetching: boolean
  refetch: () => Promise<unknown>
}

/**
 * There is nothing to show yet. A query that failed although it has an older answer says nothing while it is asked again,
 * and a tap on its error would seem to do nothing.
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

/** A list may report its end twice before it is drawn again, and a second fetch would break the first one off. */
export async function loadNextPage({ data, hasNextPage, fetchNextPage }: PagedQueryResult<unknown>) {
  if (!hasNextPage) return
  const fetchOnce = () => fetchNextPage({ cancelRefetch: false })
  const fetched = await fetchOnce()
  // The list was loading anew and has brought the pages that were there; it won't report the same end again.
  const isSameEnd = !fetched.isError && fetched.hasNextPage && fetched.data?.pages.length === data?.pages.length
  if (isSameEnd) await fetchOnce()
}

export function parseQueryErrorMessage(error: unknown): string | null {
  const { message, errorMessage } = (error ?? {}) as { message?: string | null; errorMessage?: string | null }
  return message || errorMessage || null
}

/** The server's refusal for a friend without a fund account. It is no fault: there is nothing to show, nor to retry. */
export function isNoFundAccount(message: string | null | undefined): boolean {
  return message?.includes('未开通基金账户') ?? false
}

export function queryErrorText(message: string | null): string {
  return isNoFundAccount(message) ? texts.defaultNoData : withReloadHint(message ?? texts.networkErrorToReload)
}

/** A server's own sentence tells what is wrong and never what to do about it. */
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
