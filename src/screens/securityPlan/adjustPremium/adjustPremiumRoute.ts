import { type Navigation, pushToScreen } from '@/core/navigation'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'

export const ADJUST_INSURANCE_AMOUNT = 'AdjustInsuranceAmount'

export type AdjustInsuranceAmountParams = { planDetail: InsurancePlanDetail }

export function pushToAdjustInsuranceAmountScreen(navigation: Navigation, params: AdjustInsuranceAmountParams) {
  pushToScreen(navigation, ADJUST_INSURANCE_AMOUNT, params)
}
