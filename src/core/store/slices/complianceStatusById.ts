/*
 * Keeps one status text for each user id. Setting a status leaves other users' entries alone, and
 * an id without one reads as undefined.
 */
import { entryReducer } from './reducers'

export const SET_COMPLIANCE_STATUS_BY_ID = 'SET_COMPLIANCE_STATUS_BY_ID'
export const setComplianceStatusById = (userId: string, switchStatus: string) => ({
  type: SET_COMPLIANCE_STATUS_BY_ID,
  userId,
  switchStatus,
})
export const complianceStatusById = entryReducer(
  SET_COMPLIANCE_STATUS_BY_ID,
  ({ userId, switchStatus }: ReturnType<typeof setComplianceStatusById>) => [userId, switchStatus],
)
