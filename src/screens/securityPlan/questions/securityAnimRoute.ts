import { pushTo } from '@/core/navigation'
import type { VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'

export const VQ_INSURANCE_ANIM = 'VQInsuranceAnim'

export type SecurityAnimRouteParams = {
  customerId: string
  customerName: string
  sex: VQSex
  schedule?: VQPlaneSchedule
  isRecheck?: boolean
  /** True when only the existing cover is to be completed. */
  isCompletePlan?: boolean
}

export const pushToVQSecurityAnimScreen = pushTo<SecurityAnimRouteParams>(VQ_INSURANCE_ANIM)
