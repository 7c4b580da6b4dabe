import { type Navigation, pushToScreen } from '@/core/navigation'

export const ALL_FUND = 'AllFund'

/** The index of the tab shown first, by default the best sellers. */
export type AllFundRouteParams = { targetIndex?: string | number }

export function pushToAllFundScreen(navigation: Navigation, params: AllFundRouteParams = {}) {
  pushToScreen(navigation, ALL_FUND, params)
}
