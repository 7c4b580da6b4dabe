import {
  type EducationPlanDraft,
  type EduLocationLists,
  requestMultiEduLocationList,
  requestPlanDetail,
  requestWaitCompleteEduPlan,
} from '@/core/requests/educationPlans'
import type { InvestmentPlanInput } from '@/core/requests/planRecords'
import { formatDate } from '@/platform/dates'
import { newInvestment, readInvestment, sentInvestment } from '../investment/investmentPlan'
import { EduType } from './educationCodes'
import { sentStages, usualStages } from './educationStages'

/** The investment as education plans send it, with another name for the term. */
export function educationInvestment(investment: InvestmentPlanInput) {
  const { inDingTouPeriod: outEduYears, ...others } = sentInvestment(investment)
  return { ...others, outEduYears }
}

/** The first content of the questions. */
export type EducationStart = ReturnType<typeof newStart> | ReturnType<typeof storedStart>

export const DELETED = 'deleted'

/** Resolves with null when the server has no stages for the child. */
export async function loadEducationStart({ planId, isMade, memberName }: StartParams) {
  if (!planId) {
    const birthday = formatDate(new Date())
    const lists = await requestMultiEduLocationList({ birthday })
    return lists && newStart({ memberName, birthday }, lists)
  }
  const draft = await (isMade ? requestPlanDetail : requestWaitCompleteEduPlan)({ planId })
  if (draft?.exitsPlan === '0') return DELETED
  const lists = draft && (await requestMultiEduLocationList({ birthday: draft.birthday }))
  // The server may name another plan to go on with. A plan that is made anew keeps its id.
  return draft && lists && storedStart({ ...draft, planId: isMade ? planId : draft.planId || planId }, lists)
}
type StartParams = {
  /** Empty for a new plan. */
  planId: string
  isMade: boolean
  /** The child's name in a new plan. */
  memberName: string
}

const newStart = (child: { memberName: string; birthday: string }, lists: EduLocationLists) => ({
  planId: '',
  memberId: '',
  child,
  lists,
  stagePlan: usualStages(lists),
  investment: newInvestment,
  cost: null,
  rate: null,
})

function storedStart(draft: EducationPlanDraft, lists: EduLocationLists) {
  const { planId, memberId, memberName, birthday, eduType, childrenEdu: stages } = draft
  const investment = readInvestment(draft, draft.outEduYears)
  const childrenEdu = sentStages(stages)
  const params = childrenEdu ? { birthday, childrenEdu } : null
  const { outIncomeRate, degreeOfCompletion, investmentIncome, gapAmount, rateFlag, generate } = draft
  return {
    planId,
    memberId,
    child: { memberName, birthday },
    lists,
    stagePlan: { eduType, stages, customStages: eduType === EduType.Custom ? stages : lists.normal },
    investment,
    cost: params && { params, result: draft.outEduCost },
    rate: params && {
      params: { ...educationInvestment(investment), ...params },
      result: { outIncomeRate, degreeOfCompletion, investmentIncome, gapAmount, rateFlag, generate },
    },
  }
}
