import { type Navigation, pushToScreen } from '@/core/navigation'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'

export const FAP_ASSESS = 'FapAssess'
export const FAP_ASSESSMENT_METHOD = 'FapAssessmentMethod'

export type FapAssessParams = { fapAssessWarn?: FapAssessWarn }

export function pushToFasAssessScreen(navigation: Navigation, params?: FapAssessParams) {
  pushToScreen(navigation, FAP_ASSESS, params)
}

export function pushToFapAssessmentMethodScreen(navigation: Navigation) {
  pushToScreen(navigation, FAP_ASSESSMENT_METHOD)
}
