import { type Navigation, pushToScreen } from '@/core/navigation'

export const MAINTENANCE_DETAIL = 'ServerMaintainingTipDetail'

export function pushToSystemUpgradeDetailScreen(navigation: Navigation) {
  pushToScreen(navigation, MAINTENANCE_DETAIL)
}
