import type { Navigation } from '@/core/navigation'
import type { InsurancePlanSummary, PlanListItem } from '@/core/requests/plans'
import { trimAllSpace } from '@/platform/formatters'
import { pushToEduPlanDetail } from '@/screens/goalPlans/education/educationPreviewRoute'
import { pushToVQEducationAnimScreen } from '@/screens/goalPlans/education/educationRoute'
import { pushToFreedomPlanDetailScreenWithResult } from '@/screens/goalPlans/freedom/freedomPreviewRoute'
import { pushToPensionPlanResultScreenWithRequest } from '@/screens/goalPlans/pension/pensionResultRoute'
import { pushToVQPensionMainScreen, VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import { pushToInsuranceAnalysisScreen } from '@/screens/securityPlan/analysis/analysisRoute'
import { pushToVQSecurityAnimScreen } from '@/screens/securityPlan/questions/securityAnimRoute'
import { PlanStatus, SECURITY_PLAN_COMPLETE, VQPlaneSchedule, type VQSex } from '../planningCodes'
import type { GoalKind } from './planCards'

/** The customer whose plans are open. */
export type PlannedCustomer = { customerId: string; customerName: string; sex: VQSex }

/** Opens the result of a complete plan, or the questions of an unfinished one. */
export function openSecurityPlan(
  navigation: Navigation,
  { customerId, customerName, sex }: PlannedCustomer,
  { currentNode }: InsurancePlanSummary,
) {
  if (currentNode === SECURITY_PLAN_COMPLETE) return pushToInsuranceAnalysisScreen(navigation, { customerId })
  const schedule = VQPlaneSchedule.AwaitImprove
  pushToVQSecurityAnimScreen(navigation, { customerId, customerName, sex, schedule })
}

type Open = (navigation: Navigation, customer: PlannedCustomer, plan: PlanListItem) => unknown

export const openGoalPlan: Record<GoalKind, Open> = {
  education(navigation, { customerId, customerName }, { planId, planStatus }) {
    if (planStatus === PlanStatus.Generated) return pushToEduPlanDetail(navigation, { planId })
    const schedule = VQPlaneSchedule.AwaitImprove
    const params = { customerId, customerName: trimAllSpace(customerName), schedule, planId }
    pushToVQEducationAnimScreen(navigation, { params })
  },
  pension(navigation, { customerId }, { planId, planStatus, memberType }) {
    const pageRoute = VQYLSchedule.History
    if (planStatus === PlanStatus.Generated) {
      return pushToPensionPlanResultScreenWithRequest(navigation, { planId }, VQPlaneSchedule.Reassess, pageRoute)
    }
    const schedule = VQPlaneSchedule.AwaitImprove
    pushToVQPensionMainScreen(navigation, { history: { customerId, memberType, planId }, schedule, pageRoute })
  },
  freedom: (navigation, { customerId }, { planId }) =>
    pushToFreedomPlanDetailScreenWithResult(navigation, { planId, customerId }),
}
