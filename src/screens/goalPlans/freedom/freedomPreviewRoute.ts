import { act } from '@/core/act'
import { type Navigation, returnToScreen } from '@/core/navigation'
import { type FreedomPlanDetail, requestFreedomDetailProgramme } from '@/core/requests/wealth'
import { nativeToast } from '@/platform/host'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'

export const VQ_FREEDOM_PLAN_PREVIEW = 'VQFreedomPlanPreview'

type StoredPlan = { planId: string; customerId: number | string; schedule?: VQPlaneSchedule }
export type FreedomPreviewRouteParams = StoredPlan & { viewParams: FreedomPlanDetail; isHome?: boolean }

/** If a result is open already, it shows the new plan. */
export function pushToVQFreedomPlanPreviewScreen(navigation: Navigation, params: FreedomPreviewRouteParams) {
  returnToScreen(navigation, VQ_FREEDOM_PLAN_PREVIEW, params)
}

/** Opens a plan that was made before. */
export function pushToFreedomPlanDetailScreenWithResult(navigation: Navigation, plan: StoredPlan) {
  act('加载中', { planId: plan.planId }, requestFreedomDetailProgramme, (viewParams) => {
    if (viewParams.isDelete === '1') nativeToast('该方案已被删除')
    else pushToVQFreedomPlanPreviewScreen(navigation, { ...plan, viewParams })
  })
}
