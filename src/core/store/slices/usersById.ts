/*
 * Keeps the user records by id. They are complete in memory; the store strips the secrets when it
 * writes them.
 */
import type { User } from '../../session/userRecord'
import { entryReducer } from './reducers'

export const SET_USER_BY_ID = 'SET_USER_BY_ID'
export const setUserById = (id: string, user: User) => ({ type: SET_USER_BY_ID, id, user })
export const usersByIdReducer = entryReducer(SET_USER_BY_ID, ({ id, user }: ReturnType<typeof setUserById>) => [
  id,
  user,
])
