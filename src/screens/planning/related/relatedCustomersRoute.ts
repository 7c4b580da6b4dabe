import { pushTo } from '@/core/navigation'

export const VQ_MAIN_RELATED_CUSTOMERS = 'VQMainRelatedCustomers'

export type RelatedCustomersParams = {
  customerId: string
  /** The friend with whom the customer is linked now. */
  originalUserId: string | null
  /** Called with the name and number of the linked friend. */
  relatedCallBack: (friend: { userName: string | null; phoneNum: string | null }) => void
  /** Called with the user id of the linked friend. */
  setOriginalUserIdCallBack: (userId: string) => void
}

export const pushToVQMainRelatedCustomersScreen = pushTo<RelatedCustomersParams>(VQ_MAIN_RELATED_CUSTOMERS)
