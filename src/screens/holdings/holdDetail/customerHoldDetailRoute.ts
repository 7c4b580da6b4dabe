import { pushTo } from '@/core/navigation'
import type { CustomerRouteParams } from '@/screens/customerDetail/detail/customerDetailRoute'

export const CUSTOMER_HOLD_DETAIL = 'CustomerHoldDetail'

/** The kinds of product that a friend can hold, by the server's codes. */
export const TradeType = { GROUP: '5', FUND: '3', CASH: '4', PRIVATE: '8', EXCHANGE: '9', FIXED_TERM: '1' } as const
export type TradeType = (typeof TradeType)[keyof typeof TradeType]

/** `type`: the kind shown first, portfolios without it. */
export type CustomerHoldDetailParams = Omit<CustomerRouteParams, 'title'> & { type?: TradeType }

export const pushToCustomerHoldDetailScreen = pushTo<CustomerHoldDetailParams>(CUSTOMER_HOLD_DETAIL)
