import { type Navigation, returnToScreen } from '@/core/navigation'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { VQHistoryPlaneDetailSchedule } from '@/screens/planning/planningCodes'
import { showPlan } from '../showPlan'

export const SECURITY_PLAN_RESULT = 'SecurityPlanResult'

export type SecurityPlanResultParams = {
  planDetail: InsurancePlanDetail
  detailSchedule: VQHistoryPlaneDetailSchedule
  /** True for the sample plan that the home tab makes without a customer. */
  isHome?: boolean
}

/** If a result is open already, it shows the new plan. */
export function pushToSecurityPlanResultScreen(navigation: Navigation, params: SecurityPlanResultParams) {
  returnToScreen(navigation, SECURITY_PLAN_RESULT, params)
}

/** Loads the customer's plan and opens its result. */
export const pushToSecurityPlanDetailScreenWithResult = (navigation: Navigation, customer: { customerId: string }) =>
  showPlan(customer, (planDetail) =>
    pushToSecurityPlanResultScreen(navigation, {
      planDetail,
      detailSchedule: VQHistoryPlaneDetailSchedule.FormHistory,
    }),
  )
