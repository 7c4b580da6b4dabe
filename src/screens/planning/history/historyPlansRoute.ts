import { pushTo } from '@/core/navigation'

export const VQ_MAIN_HISTORY_PLANS = 'VQMainHistoryPlans'
export const pushToVQMainHistoryPlansScreen = pushTo(VQ_MAIN_HISTORY_PLANS)
