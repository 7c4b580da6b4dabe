import { type Navigation, pushToScreen } from '@/core/navigation'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'

export type FapAssessParams = { fapAssessWarn: FapAssessWarn }

export function pushToFasAssessScreen(navigation: Navigation, params: FapAssessParams) {
  pushToScreen(navigation, 'FapAssess', params)
}
