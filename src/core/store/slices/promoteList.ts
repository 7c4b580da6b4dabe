/*
 * Holds the links to promote. A null or missing list empties the value, so readers can count on an
 * array.
 */
import { valueReducer } from './reducers'

export const SET_PROMOTE_LINK_LIST = 'SET_PROMOTE_LINK_LIST'
export const setPromoteList = (promotes?: Record<string, unknown>[] | null) => ({
  type: SET_PROMOTE_LINK_LIST,
  promotes,
})
export const promoteList = valueReducer(
  SET_PROMOTE_LINK_LIST,
  (action: ReturnType<typeof setPromoteList>) => [...(action.promotes ?? [])],
  [],
)
