import { pushTo } from '@/core/navigation'

export const SHARE_REVENUE = 'ShareRevenue'
export const pushToShareRevenueScreen = pushTo(SHARE_REVENUE)
