import { type Navigation, pushToScreen } from '@/core/navigation'

export const CURRENCY_FUND_HISTORY_NET = 'CurrencyFundHistoryNet'
export const NORMAL_FUND_HISTORY_NET = 'NormalFundHistoryNet'

export type FundHistoryParams = { fundCode: string; fundName?: string }

/** For a money-market fund: its income and yield. */
export function pushToCurrencyFundHistoryNetScreen(navigation: Navigation, params: FundHistoryParams) {
  pushToScreen(navigation, CURRENCY_FUND_HISTORY_NET, params)
}

export function pushToNormalFundHistoryNetScreen(navigation: Navigation, params: FundHistoryParams) {
  pushToScreen(navigation, NORMAL_FUND_HISTORY_NET, params)
}
