import { type Navigation, pushToScreen } from '@/core/navigation'

export const SMART_INVEST_ADVISER = 'SmartInvestAdviser'

export function pushToSmartInvestAdviserScreen(navigation: Navigation) {
  pushToScreen(navigation, SMART_INVEST_ADVISER)
}
