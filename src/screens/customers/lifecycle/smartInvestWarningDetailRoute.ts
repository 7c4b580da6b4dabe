import { type Navigation, pushToScreen } from '@/core/navigation'
import type { LostWarningOverview } from '@/core/requests/lifecycle'

export const SMART_INVEST_WARNING_DETAIL = 'SmartInvestWarningDetail'

export type SmartInvestWarningDetailParams = { warning: LostWarningOverview | null }

export function pushToSmartInvestWarningDetailScreen(navigation: Navigation, params: SmartInvestWarningDetailParams) {
  pushToScreen(navigation, SMART_INVEST_WARNING_DETAIL, params)
}
