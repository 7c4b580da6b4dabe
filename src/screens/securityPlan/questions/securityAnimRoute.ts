import { pushTo } from '@/core/navigation'
import type { VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'

export const VQ_INSURANCE_ANIM = 'VQInsuranceAnim'

export type SecurityAnimRouteParams = {
  customerId: string
  customerName: string
  sex: VQSex
  schedule?: VQPlaneSchedule
  isRecheck?: boolean
  /** Only completes what is known of the existing cover. */
  isCompletePlan?: boolean
}

export const pushToVQSecurityAnimScreen = pushTo<SecurityAnimRouteParams>(VQ_INSURANCE_ANIM)
