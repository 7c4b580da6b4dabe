import { useEffect, useEffectEvent } from 'react'
import type { QueryResult } from './queryResult'

/** Hands on a query's data when it first arrives and each time it changes. */
export function useQueryResultDataEffect<Data>(
  callback: (data: NonNullable<Data>) => void,
  { data }: Pick<QueryResult<Data>, 'data'>,
) {
  const handOn = useEffectEvent(callback)
  useEffect(() => {
    if (data !== undefined && data !== null) handOn(data)
  }, [data])
}

/** The same for data that belongs to a user; without a signed-in user it hands on nothing. */
export function useQueryResultDataWithUserIdEffect<Data>(
  callback: (userId: string, data: NonNullable<Data>) => void,
  userId: string,
  result: Pick<QueryResult<Data>, 'data'>,
) {
  useQueryResultDataEffect((data) => {
    if (userId) callback(userId, data)
  }, result)
}
