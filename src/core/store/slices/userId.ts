/*
 * Holds the id of the signed-in advisor; empty means that nobody is signed in.
 */
import { valueReducer } from './reducers'

export const SET_USER_ID = 'SET_USER_ID'
export const setUserId = (userId: string) => ({ type: SET_USER_ID, userId })
export const userIdReducer = valueReducer(SET_USER_ID, (action: ReturnType<typeof setUserId>) => action.userId, '')
