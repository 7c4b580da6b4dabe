import { type Navigation, pushToScreen } from '@/core/navigation'

export const SHARE_REVENUE = 'ShareRevenue'

export function pushToShareRevenueScreen(navigation: Navigation) {
  pushToScreen(navigation, SHARE_REVENUE)
}
