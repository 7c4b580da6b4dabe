import { pushTo } from '@/core/navigation'

export const TRADE_RECORD_LIST = 'TradeRecordList'

/** `onlyOffline`: 1 for a friend without an account in the app. */
export type TradeRecordListParams = { customerId: string; onlyOffline?: number }

export const pushToTradeRecordListScreen = pushTo<TradeRecordListParams>(TRADE_RECORD_LIST)
