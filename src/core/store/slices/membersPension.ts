/*
 * Keeps the pension plans by order. An order without an entry reads as undefined, which differs
 * from an order whose list is empty.
 */
import type { MemberPensionPlan } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_MEMBERS_PENSION = 'set_members_pension'
export const setMembersPensionById = (orderId: string, pensions: MemberPensionPlan[]) => ({
  type: SET_MEMBERS_PENSION,
  orderId,
  pensions,
})
export const membersPension = entryReducer(
  SET_MEMBERS_PENSION,
  ({ orderId, pensions }: ReturnType<typeof setMembersPensionById>) => [orderId, pensions],
)
