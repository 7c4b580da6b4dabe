import type { OnlineshopGeneral } from '../../requests/onlineshop'
import { entryReducer } from './reducers'

export const SET_ONLINESHOP_GENERAL_BY_ID = 'SET_ONLINESHOP_GENERAL_BY_ID'
export const setOnlineshopGeneralById = (userId: string, general: OnlineshopGeneral) => ({
  type: SET_ONLINESHOP_GENERAL_BY_ID,
  userId,
  general,
})
export const onlineshopGeneralByIdReducer = entryReducer(
  SET_ONLINESHOP_GENERAL_BY_ID,
  ({ userId, general }: ReturnType<typeof setOnlineshopGeneralById>) => [userId, general],
)
