import { pushTo } from '@/core/navigation'

export const SINGLE_FUND_DETAIL = 'SingleFundDetail'

/** Without a name the screen shows the one that the server knows. */
export type SingleFundDetailParams = { fundCode: string; fundName?: string }

/** Every fund gets a screen of its own: one fund's managers lead to others, and back again. */
export const pushToSingleFundDetailScreen = pushTo<SingleFundDetailParams>(SINGLE_FUND_DETAIL)
