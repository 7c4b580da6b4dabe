import { toastError } from '@/core/http/toasts'
import { deleteInsurancePlan } from '@/core/requests/insurance'
import {
  requestDeteleChildrenPlanPlan,
  requestDetelePensionPlanPlan,
  requestDetelePlan,
  requestDeteleWealthPlanPlan,
} from '@/core/requests/plans'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

/** By kind, with the plan's id; "all" takes the customer's. */
const requests = {
  security: (insurancePlanId: string) => deleteInsurancePlan({ insurancePlanId }),
  education: (planId: string) => requestDeteleChildrenPlanPlan({ planId }),
  pension: (planId: string) => requestDetelePensionPlanPlan({ planId }),
  freedom: (planId: string) => requestDeteleWealthPlanPlan({ planId }),
  all: (customerId: string) => requestDetelePlan({ customerId }),
}

/** True when it is gone. */
export async function deletePlans(kind: keyof typeof requests, id: string): Promise<boolean> {
  showAppLoading({ message: '加载中..' })
  try {
    await requests[kind](id)
    nativeToast('删除成功')
    return true
  } catch (error) {
    toastError(error)
    return false
  } finally {
    dismissAppLoading()
  }
}
