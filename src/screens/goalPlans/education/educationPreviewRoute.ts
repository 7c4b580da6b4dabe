import { toastError } from '@/core/http/toasts'
import { type Navigation, pushToScreen } from '@/core/navigation'
import { type EducationPlanDetail, requestShareProgramme } from '@/core/requests/educationPlans'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

export const VQ_EDUCATION_PLAN_PREVIEW = 'VQEducationPlanPreview'

/** Whether the plan was stored before or has just been made. */
export enum PrevPage {
  HistoryPlan = 0,
  EduEdit = 1,
}

export type EducationPreviewRouteParams = { params: EducationPlanDetail; prevPage: PrevPage; isHome?: boolean }

export function pushToVQEducationPlanPreviewScreen(navigation: Navigation, params: EducationPreviewRouteParams) {
  pushToScreen(navigation, VQ_EDUCATION_PLAN_PREVIEW, params)
}

/** Opens a plan that was made before. */
export async function pushToEduPlanDetail(navigation: Navigation, plan: { planId: string }) {
  showAppLoading({ message: '加载中...' })
  try {
    const params = await requestShareProgramme(plan)
    if (params.exitsPlan === '0') nativeToast('计划已删除')
    else pushToVQEducationPlanPreviewScreen(navigation, { params, prevPage: PrevPage.HistoryPlan })
  } catch (error) {
    toastError(error)
  } finally {
    dismissAppLoading()
  }
}
