import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToSmartInvestAdviserScreen(navigation: Navigation) {
  pushToScreen(navigation, 'SmartInvestAdviser')
}
