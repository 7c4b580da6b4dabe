/*
 * Names the routes of two history screens and gives a typed push function for each.
 */
import { pushTo } from '@/core/navigation'
import type { PrivateRateItem } from './privateProductRules'

export const PRIVATE_HISTORY_INCOME = 'PrivateHistoryIncome'
export const PRIVATE_HISTORY_NETVALUE = 'PrivateHistoryNetvalue'

/**
 * The returns themselves travel in the parameters, whereas the net value screen gets a productId
 * and a tabIndex.
 */
export type PrivateHistoryIncomeParams = { rateList: PrivateRateItem[] }

export const pushToPrivateHistoryIncomeScreen = pushTo<PrivateHistoryIncomeParams>(PRIVATE_HISTORY_INCOME)

/** `tabIndex`: 0 for net values with dividends, 1 without. */
export type PrivateHistoryNetvalueParams = { productId: string; tabIndex: number }

export const pushToPrivateHistoryNetvalueScreen = pushTo<PrivateHistoryNetvalueParams>(PRIVATE_HISTORY_NETVALUE)
