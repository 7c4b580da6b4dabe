import { useEffect, useEffectEvent } from 'react'
import type { QueryResult } from './queryResult'

/** Calls the function with the query's data when it first arrives and whenever it changes. */
export function useQueryResultDataEffect<Data>(
  callback: (data: NonNullable<Data>) => void,
  { data }: Pick<QueryResult<Data>, 'data'>,
) {
  const handOn = useEffectEvent(callback)
  useEffect(() => {
    if (data !== undefined && data !== null) handOn(data)
  }, [data])
}

/** The same for data that belongs to a user. Without a signed-in user nothing is called. */
export function useQueryResultDataWithUserIdEffect<Data>(
  callback: (userId: string, data: NonNullable<Data>) => void,
  userId: string,
  result: Pick<QueryResult<Data>, 'data'>,
) {
  useQueryResultDataEffect((data) => {
    if (userId) callback(userId, data)
  }, result)
}
