import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToShareRevenueScreen(navigation: Navigation) {
  pushToScreen(navigation, 'ShareRevenue')
}
