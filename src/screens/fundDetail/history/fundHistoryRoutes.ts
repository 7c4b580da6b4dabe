/*
 * Names the two history screens and gives each a typed push function. The screens' STACK_CONFIG
 * uses the same constants, so the names can't drift apart.
 */
import { pushTo } from '@/core/navigation'

export const CURRENCY_FUND_HISTORY_NET = 'CurrencyFundHistoryNet'
export const NORMAL_FUND_HISTORY_NET = 'NormalFundHistoryNet'

export type FundHistoryParams = { fundCode: string; fundName?: string }

/** For a money-market fund: its income and yield. */
export const pushToCurrencyFundHistoryNetScreen = pushTo<FundHistoryParams>(CURRENCY_FUND_HISTORY_NET)
export const pushToNormalFundHistoryNetScreen = pushTo<FundHistoryParams>(NORMAL_FUND_HISTORY_NET)
