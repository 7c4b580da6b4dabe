/*
 * Holds the names and push functions of the two pay screens, so that registering a screen and
 * opening it use the same string.
 */
import { type Navigation, pushTo, pushToScreen } from '@/core/navigation'
import type { FapServiceChargeMonth } from '@/core/requests/income'

export const FAP_INCOME_LIST = 'FapIncomeList'
export const FAP_INCOME_DETAIL = 'FapIncomeDetail'

/**
 * The params default to an empty object, so callers may leave them out.
 */
export function pushToFapIncomeListScreen(navigation: Navigation, params: object = {}) {
  pushToScreen(navigation, FAP_INCOME_LIST, params)
}

/** A month, with its name as the list shows it. */
export type FapIncomeDetailParams = { serviceCharge: FapServiceChargeMonth; monthStr: string }

export const pushToFapIncomeDetailScreen = pushTo<FapIncomeDetailParams>(FAP_INCOME_DETAIL)
