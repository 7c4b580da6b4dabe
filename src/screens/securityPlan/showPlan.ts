import { act } from '@/core/act'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { nativeToast } from '@/platform/host'

/** Loads a customer's plan and hands it over, unless it has been deleted since. */
export function showPlan(customer: { customerId: string }, show: (plan: InsurancePlanDetail) => void) {
  act(
    '加载中',
    () => requestInsurancePlanDetail(customer),
    (plan) => (plan && plan.existsPlan !== '0' ? show(plan) : nativeToast('该方案已被删除')),
  )
}
