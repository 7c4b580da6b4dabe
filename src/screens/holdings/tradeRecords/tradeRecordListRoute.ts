import { type Navigation, pushToScreen } from '@/core/navigation'

export const TRADE_RECORD_LIST = 'TradeRecordList'

/** `onlyOffline`: 1 for a friend without an account in the app. */
export type TradeRecordListParams = { customerId: string; onlyOffline?: number }

export function pushToTradeRecordListScreen(navigation: Navigation, params: TradeRecordListParams) {
  pushToScreen(navigation, TRADE_RECORD_LIST, params)
}
