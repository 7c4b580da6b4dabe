import { type Navigation, pushToScreen } from '@/core/navigation'

export const VQ_MAIN_RELATED_CUSTOMERS = 'VQMainRelatedCustomers'

/** Who the customer is found to be. */
export type Related = { userName: string | null; phoneNum: string | null; customerUserId: string }

export type RelatedCustomersParams = {
  customerId: string
  /** The friend with whom the customer is linked now. */
  originalUserId: string | null
  relatedCallBack: (friend: Related) => void
}

export function pushToVQMainRelatedCustomersScreen(navigation: Navigation, params: RelatedCustomersParams) {
  pushToScreen(navigation, VQ_MAIN_RELATED_CUSTOMERS, params)
}
