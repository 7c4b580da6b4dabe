import { pushTo } from '@/core/navigation'

export const CUSTOMER_DETAIL = 'CustomerDetail'

export type CustomerRouteParams = {
  userId: string
  /** 1 for a friend who bought on paper only and has no account in the app. */
  onlyOffline?: number
  idCardNo?: string
  /** True if a manager opens one of the big clients. */
  isSuperClient?: boolean
  title?: string
}

export const pushToCustomerDetailScreen = pushTo<CustomerRouteParams>(CUSTOMER_DETAIL)
