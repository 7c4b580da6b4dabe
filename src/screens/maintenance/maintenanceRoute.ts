import { pushTo } from '@/core/navigation'

export const MAINTENANCE_DETAIL = 'ServerMaintainingTipDetail'
export const pushToSystemUpgradeDetailScreen = pushTo(MAINTENANCE_DETAIL)
