import { type Navigation, returnToScreen } from '@/core/navigation'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { VQHistoryPlaneDetailSchedule } from '@/screens/planning/planningCodes'
import { showPlan } from '../showPlan'

export const SECURITY_PLAN_RESULT = 'SecurityPlanResult'

export type SecurityPlanResultParams = {
  planDetail: InsurancePlanDetail
  detailSchedule: VQHistoryPlaneDetailSchedule
  /** Made at once on the home tab, for nobody in particular. */
  isHome?: boolean
}

/** A result that is open already shows the new plan. */
export function pushToSecurityPlanResultScreen(navigation: Navigation, params: SecurityPlanResultParams) {
  returnToScreen(navigation, SECURITY_PLAN_RESULT, params)
}

/** Opens the customer's plan as it is now. */
export const pushToSecurityPlanDetailScreenWithResult = (navigation: Navigation, customer: { customerId: string }) =>
  showPlan(customer, (planDetail) =>
    pushToSecurityPlanResultScreen(navigation, {
      planDetail,
      detailSchedule: VQHistoryPlaneDetailSchedule.FormHistory,
    }),
  )
