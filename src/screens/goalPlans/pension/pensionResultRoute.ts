import { toastError } from '@/core/http/toasts'
import { type Navigation, returnToScreen } from '@/core/navigation'
import { type PensionPlanDetail, requestPensionPlanDetail } from '@/core/requests/pensionPlans'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import type { VQYLSchedule } from './pensionRoute'

export const VQ_PENSION_PLAN_RESULT = 'VQPensionPlanResult'

export type PensionResultRouteParams = {
  data: PensionPlanDetail
  schedule: VQPlaneSchedule
  pageRoute: VQYLSchedule
  isHome?: boolean
}

/** A result that is open already shows the new plan. */
export function pushToVQPensionPlanResultScreen(navigation: Navigation, params: PensionResultRouteParams) {
  returnToScreen(navigation, VQ_PENSION_PLAN_RESULT, params)
}

/** Opens a plan that was made before. */
export async function pushToPensionPlanResultScreenWithRequest(
  navigation: Navigation,
  plan: { planId: string },
  schedule: VQPlaneSchedule,
  pageRoute: VQYLSchedule,
) {
  showAppLoading({ message: '加载中..' })
  try {
    const data = await requestPensionPlanDetail(plan)
    pushToVQPensionPlanResultScreen(navigation, { data, schedule, pageRoute })
  } catch (error) {
    toastError(error)
  } finally {
    dismissAppLoading()
  }
}
