/*
 * Holds a time in milliseconds, first that of loading this module. It doesn't advance by itself.
 */
import { valueReducer } from './reducers'

export const SET_NOW_TIME = 'SET_NOW_TIME'
export const setNowTime = (time: number) => ({ type: SET_NOW_TIME, time })
export const nowTime = valueReducer(SET_NOW_TIME, (action: ReturnType<typeof setNowTime>) => action.time, Date.now())
