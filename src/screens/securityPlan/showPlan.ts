import { toastError } from '@/core/http/toasts'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { nativeToast } from '@/platform/host'
import { withAppLoading } from '@/platform/overlay'

/** Loads a customer's plan and hands it over, unless it has been deleted since. */
export async function showPlan(customer: { customerId: string }, show: (plan: InsurancePlanDetail) => void) {
  try {
    const plan = await withAppLoading('加载中', () => requestInsurancePlanDetail(customer))
    if (plan && plan.existsPlan !== '0') show(plan)
    else nativeToast('该方案已被删除')
  } catch (error) {
    toastError(error)
  }
}
