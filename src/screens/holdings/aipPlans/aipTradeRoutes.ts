import { type Navigation, pushToScreen } from '@/core/navigation'

export const TRADE_DETAIL = 'TradeDetail'
export const HS_AIP_TRADE_DETAIL = 'HsAipTradeDetail'

/** A payment into one of the company's own portfolios. */
export type TradeDetailParams = { custUserId: string; orderId: string }
/** A payment into a portfolio of the second provider. */
export type HsAipTradeDetailParams = { custUserId: string; combRequestNo: string }

export function pushToTradeDetailScreen(navigation: Navigation, params: TradeDetailParams) {
  pushToScreen(navigation, TRADE_DETAIL, params)
}
export function pushToHsAipTradeDetailScreen(navigation: Navigation, params: HsAipTradeDetailParams) {
  pushToScreen(navigation, HS_AIP_TRADE_DETAIL, params)
}
