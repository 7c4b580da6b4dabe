import { toastError } from '@/core/http/toasts'
import { type Navigation, pushToScreen } from '@/core/navigation'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { VQHistoryPlaneDetailSchedule } from '@/screens/planning/planningCodes'

export const INSURANCE_REPORT_ANALYSIS = 'InsuranceReportAnalysis'

export type InsuranceReportAnalysisRouteParams = {
  planDetail: InsurancePlanDetail
  detailSchedule: VQHistoryPlaneDetailSchedule
}

export function pushToInsuranceReportAnalysisScreen(
  navigation: Navigation,
  params: InsuranceReportAnalysisRouteParams,
) {
  pushToScreen(navigation, INSURANCE_REPORT_ANALYSIS, params)
}

/** Opens what the customer's complete plan says. */
export async function pushToInsuranceAnalysisScreen(navigation: Navigation, customer: { customerId: string }) {
  showAppLoading({ message: '加载中' })
  try {
    const planDetail = await requestInsurancePlanDetail(customer)
    if (!planDetail || planDetail.existsPlan === '0') return nativeToast('该方案已被删除')
    const detailSchedule = VQHistoryPlaneDetailSchedule.FormHistory
    pushToInsuranceReportAnalysisScreen(navigation, { planDetail, detailSchedule })
  } catch (error) {
    toastError(error)
  } finally {
    dismissAppLoading()
  }
}
