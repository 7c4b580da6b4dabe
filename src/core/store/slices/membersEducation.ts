/*
 * Keeps the education answers by order: the family's general settings and the members' stages in
 * one record, so saving either part means passing both.
 */
import type { ChildrenEducationInfo } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_MEMBERS_EDUCATION = 'set_members_education'
export const setMembersEducationById = (orderId: string, education: ChildrenEducationInfo) => ({
  type: SET_MEMBERS_EDUCATION,
  orderId,
  education,
})
export const membersEducationReducer = entryReducer(
  SET_MEMBERS_EDUCATION,
  ({ orderId, education }: ReturnType<typeof setMembersEducationById>) => [orderId, education],
)
