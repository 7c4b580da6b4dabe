/*
 * Keeps the family members by order. To change one member, pass the whole new list, because the
 * reducer swaps the order's list and doesn't look at memberId.
 */
import type { KycFamilyMember } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_FAMILY_MEMBER_LIST = 'set_family_member_list'
export const setFamilyMemberListById = (orderId: string, memberList: KycFamilyMember[]) => ({
  type: SET_FAMILY_MEMBER_LIST,
  orderId,
  memberList,
})
export const familyMemberListReducer = entryReducer(
  SET_FAMILY_MEMBER_LIST,
  ({ orderId, memberList }: ReturnType<typeof setFamilyMemberListById>) => [orderId, memberList],
)
