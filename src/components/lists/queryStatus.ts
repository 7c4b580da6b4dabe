import { parseQueryErrorMessage } from '@/core/http/errors'
import { isWaiting, type QueryResult } from './queryResult'

export type QueryResultStatus = { isPending: boolean; isError: boolean; isEmpty: boolean; errorMessage: string | null }

/** The state that `QueryContainer` shows for one or several queries. */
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

/**
 * Some queries return a whole reply with the content in `data`, or in `data.rows` for lists. Null is a valid reply as
 * well.
 */
function isEmptyReply(reply: unknown): boolean {
  if (reply === null) return true
  if (typeof reply !== 'object' || !('data' in reply)) return false
  const { data } = reply
  if (data === null) return true
  return typeof data === 'object' && 'rows' in data && Array.isArray(data.rows) && data.rows.length === 0
}
