import { pushTo } from '@/core/navigation'

export const TRADE_DETAIL = 'TradeDetail'
export const HS_AIP_TRADE_DETAIL = 'HsAipTradeDetail'

/** A payment into one of the company's own portfolios. */
export type TradeDetailParams = { custUserId: string; orderId: string }
/** A payment into a portfolio of the second provider. */
export type HsAipTradeDetailParams = { custUserId: string; combRequestNo: string }

export const pushToTradeDetailScreen = pushTo<TradeDetailParams>(TRADE_DETAIL)
export const pushToHsAipTradeDetailScreen = pushTo<HsAipTradeDetailParams>(HS_AIP_TRADE_DETAIL)
