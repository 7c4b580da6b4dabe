import type { Store } from 'redux'
import type { KycSettingDetail } from '@/core/requests/kyc'
import type { RootState } from '@/core/store/rootReducer'
import { setCustomerAssetsDebtById } from '@/core/store/slices/customerAssetsDebtById'
import { setFamilyBudgetListById } from '@/core/store/slices/familyBudgetsByOrderId'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import type { ChildrenEducationInfo, KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { setMembersEducationById } from '@/core/store/slices/membersEducation'
import { setMembersInsuranceById } from '@/core/store/slices/membersInsurance'
import { setMembersPensionById } from '@/core/store/slices/membersPension'
import { setPlanPrioritiesById } from '@/core/store/slices/planPriorities'
import { setTargetPlansById } from '@/core/store/slices/targetPlans'
import { ownBudgets } from './budget'

/**
 * Puts an order's answers into the store, where the pages read and change them. A page that was filled but never saved
 * exists only there: it stays, as long as the order may be edited.
 */
export function keepAnswers(
  { getState, dispatch }: Pick<Store<RootState>, 'getState' | 'dispatch'>,
  orderId: string,
  loaded: KycSettingDetail,
  isEditable: boolean,
) {
  const state = getState()
  const isDraft = (step: number) => isEditable && step > (loaded.kycSettingStep ?? 0)
  const { familyMembers = [], incomeAndExpenses = [], debt, membersInsurance = [], childrenEducation } = loaded

  if (familyMembers.length > 0) {
    const drafts = isDraft(2) ? state.familyMembersByOrderId[orderId] : []
    dispatch(setFamilyMemberListById(orderId, withDrafts(familyMembers, drafts)))
  }
  if (incomeAndExpenses.length > 0 && !(isDraft(3) && state.familyBudgetsByOrderId[orderId]?.length)) {
    dispatch(setFamilyBudgetListById(orderId, ownBudgets(incomeAndExpenses)))
  }
  if (debt && !(isDraft(4) && state.customerAssetsDebtById[orderId])) {
    dispatch(setCustomerAssetsDebtById(orderId, debt))
  }
  if (membersInsurance.length > 0) {
    const drafts = isDraft(5) ? state.membersInsurance[orderId] : []
    dispatch(setMembersInsuranceById(orderId, byMember(membersInsurance, drafts)))
  }
  if (childrenEducation) {
    const draft = isDraft(6) ? state.membersEducation[orderId] : undefined
    dispatch(setMembersEducationById(orderId, mergeEducation(childrenEducation, draft)))
  }
  if (!(isDraft(7) && state.membersPension[orderId])) {
    dispatch(setMembersPensionById(orderId, loaded.membersPersion ?? []))
  }
  if (!(isDraft(8) && state.targetPlans[orderId])) dispatch(setTargetPlansById(orderId, loaded.targetPlans ?? []))
  dispatch(setPlanPrioritiesById(orderId, loaded.priority ?? []))
}

/** The server's list of members, with the names, ages and occupations typed since. */
export const withDrafts = (members: KycFamilyMember[], drafts: KycFamilyMember[] = []): KycFamilyMember[] =>
  members.map((member) => {
    const { memberName, memberAge, workStatus } = drafts.find(isOf(member)) ?? member
    return { ...member, memberName, memberAge, workStatus }
  })

/** The server's entries in their order, each replaced by the draft for the same member if there is one. */
export const byMember = <Entry extends { memberId: string }>(entries: Entry[], drafts: Entry[] = []): Entry[] =>
  entries.map((entry) => drafts.find(isOf(entry)) ?? entry)

export const mergeEducation = (
  { education, membersEducation }: ChildrenEducationInfo,
  draft?: ChildrenEducationInfo,
): ChildrenEducationInfo => ({
  education: draft?.education ?? education,
  membersEducation: byMember(membersEducation, draft?.membersEducation),
})

export const isOf =
  ({ memberId }: { memberId: string }) =>
  (entry: { memberId: string }) =>
    entry.memberId === memberId
