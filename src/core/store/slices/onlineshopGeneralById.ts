import { entryReducer } from './reducers'

/** What the home tab shows of the advisor's shop; its notices run through the notice bar. */
export type OnlineshopGeneral = { noticeList?: Record<string, unknown>[]; [member: string]: unknown }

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
