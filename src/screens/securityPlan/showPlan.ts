import { act } from '@/core/act'
import { AppEvents, EventBus } from '@/core/appEvents'
import { inTurn } from '@/core/inTurn'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { nativeToast } from '@/platform/host'
import { plansOf } from '@/screens/planning/plansOf'

/**
 * Loads a customer's plan and calls `show` with it, unless it has been deleted. `onAnswer` is called in any case. A result
 * that is open below shows the loaded plan, too.
 */
export function showPlan(
  customer: { customerId: string },
  show: (plan: InsurancePlanDetail) => void,
  onAnswer?: () => void,
) {
  act(
    '加载中',
    customer,
    () => inTurn(plansOf(customer.customerId), () => requestInsurancePlanDetail(customer)).finally(onAnswer),
    (plan) => {
      if (!plan || plan.existsPlan === '0') return nativeToast('该方案已被删除')
      EventBus.emit(AppEvents.OnSecurityPlanLoaded, plan)
      show(plan)
    },
  )
}
