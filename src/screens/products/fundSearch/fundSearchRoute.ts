import { type Navigation, pushToScreen } from '@/core/navigation'

export const FUND_SEARCH = 'FundSearch'

/** The text in the search box at first. */
export type FundSearchRouteParams = { vqKeyWord?: string }

export function pushToFundSearchScreen(navigation: Navigation, params: FundSearchRouteParams = {}) {
  pushToScreen(navigation, FUND_SEARCH, params)
}
