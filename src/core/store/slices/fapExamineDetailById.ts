import { entryReducer } from './reducers'

/** The advisor's assessment warning. */
export type FapAssessWarn = Record<string, unknown>

export const SET_FAP_EXAMINE_DETAIL_BY_ID = 'set_fap_examine_detail_by_id'
export const setFapExamineDetailById = (userId: string, detail: FapAssessWarn) => ({
  type: SET_FAP_EXAMINE_DETAIL_BY_ID,
  userId,
  detail,
})
export const fapExamineDetailById = entryReducer(
  SET_FAP_EXAMINE_DETAIL_BY_ID,
  ({ userId, detail }: ReturnType<typeof setFapExamineDetailById>) => [userId, detail],
)
