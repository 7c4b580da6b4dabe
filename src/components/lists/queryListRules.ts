import type { FooterType } from './footerType'
import { getInfiniteQueryFooterType, type PagedQueryResult } from './queryResult'

export type FooterMoreType = FooterType

/** The distance from the end at which the next page is loaded, as a part of the list's visible length. */
export const DEFAUTL_QUERY_END_REACHED_THRESHOLD = 0.3

/** With `pending` the list stays empty, whatever the state of the query is. */
export function getMatchedFooterMoreType(
  pending: boolean,
  isEmpty: boolean,
  result: Pick<PagedQueryResult<unknown>, 'status' | 'isFetching' | 'hasNextPage'>,
): FooterMoreType {
  return pending ? 'none' : getInfiniteQueryFooterType(isEmpty, result)
}
