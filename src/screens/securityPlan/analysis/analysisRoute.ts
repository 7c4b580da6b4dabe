/*
 * Opens the analysis of a security plan, either directly with a plan detail at hand or from a
 * customer's id. In the second case showPlan supplies the detail, and the direct way then opens
 * the screen.
 */
import { type Navigation, pushTo } from '@/core/navigation'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { VQHistoryPlaneDetailSchedule } from '@/screens/planning/planningCodes'
import { showPlan } from '../showPlan'

export const INSURANCE_REPORT_ANALYSIS = 'InsuranceReportAnalysis'

export type InsuranceReportAnalysisRouteParams = {
  planDetail: InsurancePlanDetail
  /**
   * The analysis screen doesn't read this itself but passes it on to the result screen with the
   * other params.
   */
  detailSchedule: VQHistoryPlaneDetailSchedule
}

export const pushToInsuranceReportAnalysisScreen = pushTo<InsuranceReportAnalysisRouteParams>(INSURANCE_REPORT_ANALYSIS)

/** Loads the customer's complete plan and opens its analysis. */
export const pushToInsuranceAnalysisScreen = (
  navigation: Navigation,
  customer: { customerId: string },
  onAnswer?: () => void,
) =>
  showPlan(
    customer,
    (planDetail) =>
      pushToInsuranceReportAnalysisScreen(navigation, {
        planDetail,
        detailSchedule: VQHistoryPlaneDetailSchedule.FormHistory,
      }),
    onAnswer,
  )
