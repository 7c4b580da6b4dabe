import { pushTo } from '@/core/navigation'
import type { CustomerTransInfo } from '@/core/requests/customerDetail'

export const CUSTOMER_ACHIEVEMENT_STATISTICS = 'CustomerAchievementStatistics'

export type AchievementStatisticsParams = { customerTransInfo: CustomerTransInfo }

export const pushToCustomerAchievementStatisticsScreen = pushTo<AchievementStatisticsParams>(
  CUSTOMER_ACHIEVEMENT_STATISTICS,
)
