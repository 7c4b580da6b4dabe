import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerTransInfo } from '@/core/requests/customerDetail'

export const CUSTOMER_ACHIEVEMENT_STATISTICS = 'CustomerAchievementStatistics'

export type AchievementStatisticsParams = { customerTransInfo: CustomerTransInfo }

export function pushToCustomerAchievementStatisticsScreen(navigation: Navigation, params: AchievementStatisticsParams) {
  pushToScreen(navigation, CUSTOMER_ACHIEVEMENT_STATISTICS, params)
}
