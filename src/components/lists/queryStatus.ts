import { isWaiting, parseQueryErrorMessage, type QueryResult } from './queryResult'

export type QueryResultStatus = { isPending: boolean; isError: boolean; isEmpty: boolean; errorMessage: string | null }

/** What `QueryContainer` shows for one query, or for several that belong together. */
export function generateQueryResultStatus(
  result: QueryResult<unknown> | readonly QueryResult<unknown>[],
): QueryResultStatus {
  const results = Array.isArray(result) ? (result as readonly QueryResult<unknown>[]) : [result as QueryResult<unknown>]
  const isEmpty = results.every(({ data }) => isEmptyReply(data))
  return {
    isPending: results.some(isWaiting) || (isEmpty && results.some(({ isFetching }) => isFetching)),
    isError: results.some(({ status }) => status === 'error'),
    isEmpty,
    errorMessage: Array.isArray(result) ? null : parseQueryErrorMessage(results[0]?.error),
  }
}

/** Queries that hand back a whole reply carry its content in `data`, lists in `data.rows`; null is an answer too. */
function isEmptyReply(reply: unknown): boolean {
  if (reply === null) return true
  if (typeof reply !== 'object' || !('data' in reply)) return false
  const { data } = reply
  if (data === null) return true
  return typeof data === 'object' && 'rows' in data && Array.isArray(data.rows) && data.rows.length === 0
}
