import { pushTo } from '@/core/navigation'
import type { ExistingCustomerRow } from '@/core/requests/planningCustomers'
import type { VQPlanType } from '../planningCodes'

export const VQ_MAIN_ADD_CUSTOMER = 'VQMainAddCustomer'

/** "0" for a typed-in name, "1" for a friend. */
export type CustomerSource = '0' | '1'

export type AddCustomerParams = {
  type: VQPlanType
  /** Called with a customer whose name or sex is still missing. */
  selectRowCallBack: (row: ExistingCustomerRow, source: CustomerSource) => void
}

export const pushToVQMainAddCustomerScreen = pushTo<AddCustomerParams>(VQ_MAIN_ADD_CUSTOMER)
