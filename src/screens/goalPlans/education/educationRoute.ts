import { pushTo } from '@/core/navigation'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import type { PrevPage } from './educationPreviewRoute'

export const VQ_EDUCATION_ANIM = 'VQEducationAnim'

export type EducationRouteParams = {
  params: {
    customerId: string
    customerName: string
    schedule: VQPlaneSchedule
    /** Empty for a new plan. */
    planId: string
    prevPage?: PrevPage
  }
}

export const pushToVQEducationAnimScreen = pushTo<EducationRouteParams>(VQ_EDUCATION_ANIM)
