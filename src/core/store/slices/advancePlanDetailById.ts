import { entryReducer } from './reducers'

/** The number of new accounts in the current month, and the month that the rule book shows first. */
export type AdvancePlanDetail = { CUR_MONTH: string; CUSTOMER_NUM: string; PLAN_MONTH: string }

export const SET_ADVANCE_PLAN_DETAIL_BY_ID = 'set_advance_plan_detail_by_id'
export const setAdvancePlanDetailById = (userId: string, detail: AdvancePlanDetail) => ({
  type: SET_ADVANCE_PLAN_DETAIL_BY_ID,
  userId,
  detail,
})
export const advancePlanDetailById = entryReducer(
  SET_ADVANCE_PLAN_DETAIL_BY_ID,
  ({ userId, detail }: ReturnType<typeof setAdvancePlanDetailById>) => [userId, detail],
)
