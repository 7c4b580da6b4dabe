/*
 * Names the screen for adjusting insurance amounts and provides the typed push that opens it with
 * the plan detail.
 */
import { pushTo } from '@/core/navigation'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'

export const ADJUST_INSURANCE_AMOUNT = 'AdjustInsuranceAmount'

export type AdjustInsuranceAmountParams = { planDetail: InsurancePlanDetail }

export const pushToAdjustInsuranceAmountScreen = pushTo<AdjustInsuranceAmountParams>(ADJUST_INSURANCE_AMOUNT)
