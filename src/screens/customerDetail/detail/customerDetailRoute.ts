import { type Navigation, pushToScreen } from '@/core/navigation'
import { isInCompliance } from '@/core/store/compliance'
import { store } from '@/core/store/store'
import { pushToAuthorityDetailScreen } from '@/screens/signin/authority/authorityRoute'

export const CUSTOMER_DETAIL = 'CustomerDetail'

export type CustomerRouteParams = {
  userId: string
  /** 1 for a friend who bought on paper only and has no account in the app. */
  onlyOffline?: number
  idCardNo?: string
  /** A manager looks at one of the big clients. */
  isSuperClient?: boolean
  title?: string
}

/** In compliance mode the advisor learns instead why no friend opens. */
export function pushToCustomerDetailScreen(navigation: Navigation, params: CustomerRouteParams) {
  if (isInCompliance(store.getState())) pushToAuthorityDetailScreen(navigation)
  else pushToAnyCustomerDetailScreen(navigation, params)
}

/** The lifecycle adviser opens friends in compliance mode as well. */
export function pushToAnyCustomerDetailScreen(navigation: Navigation, params: CustomerRouteParams) {
  pushToScreen(navigation, CUSTOMER_DETAIL, params)
}
