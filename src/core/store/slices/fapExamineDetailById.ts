/*
 * Keeps the latest assessment state by user. A new record isn't merged into the old one, so a
 * member that the server leaves out this time is gone, even if the last reply had it.
 */
import type { Figure } from '@/platform/money'
import { entryReducer } from './reducers'

/** The advisor's state in the running assessment, as the server sends it; amounts in yuan. */
export type FapAssessWarn = {
  FAP_USER_NAME?: string
  FAP_LEVEL?: string
  FAP_STATE?: string
  MODIFY_TYPE?: string
  LEVEL_KEEP?: string
  CHECK_END_DATE?: string
  CHECK_END_DAYS?: Figure
  CURRENT_MONTH?: Figure
  USER_NEW?: Figure
  ACC_INVEST_CLIENT_NUM?: Figure
  CHECK_INVEST_AMOUNT?: Figure
  PAUM_SEASON?: Figure
  LEVEL_UP_NEED?: Figure
  STANDARD_AMOUNT_M?: Figure
  STANDARD_AMOUNT_Y?: Figure
  /** In per cent. */
  RETENTION_RATE?: Figure
  INDUCATION_TIME?: string
  NEXT_ASSESSMENT_TIME?: string
}

export const SET_FAP_EXAMINE_DETAIL_BY_ID = 'set_fap_examine_detail_by_id'
export const setFapExamineDetailById = (userId: string, detail: FapAssessWarn) => ({
  type: SET_FAP_EXAMINE_DETAIL_BY_ID,
  userId,
  detail,
})
/**
 * With A stored, a record for B gives a new object that holds both, in which A's record is still
 * the same reference.
 */
export const fapExamineDetailById = entryReducer(
  SET_FAP_EXAMINE_DETAIL_BY_ID,
  ({ userId, detail }: ReturnType<typeof setFapExamineDetailById>) => [userId, detail],
)
