import type { FooterType } from './footerType'
import { getInfiniteQueryFooterType, type PagedQueryResult } from './queryResult'

export type FooterMoreType = FooterType

/** How near its end a query list asks for the next page, in parts of its visible length. */
export const DEFAUTL_QUERY_END_REACHED_THRESHOLD = 0.3

/** `pending` holds the list empty whatever the query says. */
export function getMatchedFooterMoreType(
  pending: boolean,
  isEmpty: boolean,
  result: Pick<PagedQueryResult<unknown>, 'status' | 'isFetching' | 'hasNextPage'>,
): FooterMoreType {
  return pending ? 'none' : getInfiniteQueryFooterType(isEmpty, result)
}
