import { type Navigation, pushToScreen } from '@/core/navigation'

export const KQ_SCHOOL_GOLD_COIN = 'KqSchoolGoldCoin'

export function pushToKqSchoolGoldCoinScreen(navigation: Navigation) {
  pushToScreen(navigation, KQ_SCHOOL_GOLD_COIN)
}
