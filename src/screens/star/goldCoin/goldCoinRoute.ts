import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToKqSchoolGoldCoinScreen(navigation: Navigation) {
  pushToScreen(navigation, 'KqSchoolGoldCoin')
}
