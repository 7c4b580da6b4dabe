import { type Navigation, pushToScreen } from '@/core/navigation'

/** `onlyOffline`: 1 for a friend without an account in the app. */
export type TradeRecordListParams = { customerId: string; onlyOffline?: number }

export function pushToTradeRecordListScreen(navigation: Navigation, params: TradeRecordListParams) {
  pushToScreen(navigation, 'TradeRecordList', params)
}
