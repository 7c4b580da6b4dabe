import { entryReducer } from './reducers'

/** The reply that the home tab loaded last. Only its notices are read from here. */
export type HomeGeneral = { noticeList: { rows: { newId: string; title: string }[] } }

export const SET_ONLINESHOP_GENERAL_BY_ID = 'SET_ONLINESHOP_GENERAL_BY_ID'
export const setOnlineshopGeneralById = (userId: string, general: HomeGeneral) => ({
  type: SET_ONLINESHOP_GENERAL_BY_ID,
  userId,
  general,
})
export const onlineshopGeneralByIdReducer = entryReducer(
  SET_ONLINESHOP_GENERAL_BY_ID,
  ({ userId, general }: ReturnType<typeof setOnlineshopGeneralById>) => [userId, general],
)
