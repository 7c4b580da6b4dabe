import { type Navigation, pushToScreen } from '@/core/navigation'
import type { PrivateRateItem } from './privateProductRules'

export const PRIVATE_HISTORY_INCOME = 'PrivateHistoryIncome'
export const PRIVATE_HISTORY_NETVALUE = 'PrivateHistoryNetvalue'

export type PrivateHistoryIncomeParams = { rateList: PrivateRateItem[] }

export function pushToPrivateHistoryIncomeScreen(navigation: Navigation, params: PrivateHistoryIncomeParams) {
  pushToScreen(navigation, PRIVATE_HISTORY_INCOME, params)
}

/** `tabIndex`: 0 with what was paid out, 1 without. */
export type PrivateHistoryNetvalueParams = { productId: string; tabIndex: number }

export function pushToPrivateHistoryNetvalueScreen(navigation: Navigation, params: PrivateHistoryNetvalueParams) {
  pushToScreen(navigation, PRIVATE_HISTORY_NETVALUE, params)
}
