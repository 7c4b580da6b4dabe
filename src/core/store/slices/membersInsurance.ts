/*
 * Keeps the insurance answers by order. The list nests members, kinds and products, and a change
 * at any depth needs a new list for the order.
 */
import type { MemberInsuranceEntry } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_MEMBERS_INSURANCE = 'set_members_insurance'
export const setMembersInsuranceById = (orderId: string, insurances: MemberInsuranceEntry[]) => ({
  type: SET_MEMBERS_INSURANCE,
  orderId,
  insurances,
})
export const membersInsuranceReducer = entryReducer(
  SET_MEMBERS_INSURANCE,
  ({ orderId, insurances }: ReturnType<typeof setMembersInsuranceById>) => [orderId, insurances],
)
