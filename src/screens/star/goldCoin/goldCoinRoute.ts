import { pushTo } from '@/core/navigation'

export const KQ_SCHOOL_GOLD_COIN = 'KqSchoolGoldCoin'
export const pushToKqSchoolGoldCoinScreen = pushTo(KQ_SCHOOL_GOLD_COIN)
