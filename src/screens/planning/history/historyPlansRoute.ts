import { type Navigation, pushToScreen } from '@/core/navigation'

export const VQ_MAIN_HISTORY_PLANS = 'VQMainHistoryPlans'

export function pushToVQMainHistoryPlansScreen(navigation: Navigation) {
  pushToScreen(navigation, VQ_MAIN_HISTORY_PLANS)
}
