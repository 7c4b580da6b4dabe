import { toastError } from '@/core/http/toasts'
import { type Navigation, returnToScreen } from '@/core/navigation'
import { type FreedomPlanDetail, requestFreedomDetailProgramme } from '@/core/requests/wealth'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'

export const VQ_FREEDOM_PLAN_PREVIEW = 'VQFreedomPlanPreview'

type StoredPlan = { planId: string; customerId: number | string; schedule?: VQPlaneSchedule }
export type FreedomPreviewRouteParams = StoredPlan & { viewParams: FreedomPlanDetail; isHome?: boolean }

/** A preview that is open already shows the new plan. */
export function pushToVQFreedomPlanPreviewScreen(navigation: Navigation, params: FreedomPreviewRouteParams) {
  returnToScreen(navigation, VQ_FREEDOM_PLAN_PREVIEW, params)
}

/** Opens a plan that was made before. */
export async function pushToFreedomPlanDetailScreenWithResult(navigation: Navigation, plan: StoredPlan) {
  showAppLoading({ message: '加载中' })
  try {
    const viewParams = await requestFreedomDetailProgramme({ planId: plan.planId })
    if (viewParams.isDelete === '1') nativeToast('该方案已被删除')
    else pushToVQFreedomPlanPreviewScreen(navigation, { ...plan, viewParams })
  } catch (error) {
    toastError(error)
  } finally {
    dismissAppLoading()
  }
}
