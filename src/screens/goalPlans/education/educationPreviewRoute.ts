import { act } from '@/core/act'
import { type Navigation, pushTo } from '@/core/navigation'
import { type EducationPlanDetail, requestShareProgramme } from '@/core/requests/educationPlans'
import { nativeToast } from '@/platform/host'

export const VQ_EDUCATION_PLAN_PREVIEW = 'VQEducationPlanPreview'

/** The origin of the plan: stored before, or just made. */
export enum PrevPage {
  HistoryPlan = 0,
  EduEdit = 1,
}

export type EducationPreviewRouteParams = { params: EducationPlanDetail; prevPage: PrevPage; isHome?: boolean }

export const pushToVQEducationPlanPreviewScreen = pushTo<EducationPreviewRouteParams>(VQ_EDUCATION_PLAN_PREVIEW)

/** Opens a plan that was made before. */
export function pushToEduPlanDetail(navigation: Navigation, plan: { planId: string }) {
  act('加载中...', plan, requestShareProgramme, (params) => {
    if (params.exitsPlan === '0') nativeToast('计划已删除')
    else pushToVQEducationPlanPreviewScreen(navigation, { params, prevPage: PrevPage.HistoryPlan })
  })
}
