import { pushTo } from '@/core/navigation'

export const VQ_MAIN_RELATED_CUSTOMERS = 'VQMainRelatedCustomers'

export type RelatedCustomersParams = {
  customerId: string
  /** The friend with whom the customer is linked now. */
  originalUserId: string | null
  /** Told who the customer is found to be. */
  relatedCallBack: (friend: { userName: string | null; phoneNum: string | null }) => void
  /** Told the friend with whom the customer is linked from now on. */
  setOriginalUserIdCallBack: (userId: string) => void
}

export const pushToVQMainRelatedCustomersScreen = pushTo<RelatedCustomersParams>(VQ_MAIN_RELATED_CUSTOMERS)
