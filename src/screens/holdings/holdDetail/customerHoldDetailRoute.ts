import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerRouteParams } from '@/screens/customerDetail/detail/customerDetailRoute'

export const CUSTOMER_HOLD_DETAIL = 'CustomerHoldDetail'

/** `tabIndex`: 0 portfolios, 1 single funds, 2 cash, 3 private funds. */
export type CustomerHoldDetailParams = Omit<CustomerRouteParams, 'title'> & { tabIndex?: number }

export function pushToCustomerHoldDetailScreen(navigation: Navigation, params: CustomerHoldDetailParams) {
  pushToScreen(navigation, CUSTOMER_HOLD_DETAIL, params)
}
