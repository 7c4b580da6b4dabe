/*
 * Names the two routes and makes the functions that open them. It imports neither screen, so both
 * can use it.
 */
import { pushTo } from '@/core/navigation'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'

export const FAP_ASSESS = 'FapAssess'
export const FAP_ASSESSMENT_METHOD = 'FapAssessmentMethod'

export type FapAssessParams = { fapAssessWarn?: FapAssessWarn }

export const pushToFasAssessScreen = pushTo<FapAssessParams | undefined>(FAP_ASSESS)
export const pushToFapAssessmentMethodScreen = pushTo(FAP_ASSESSMENT_METHOD)
