import { type Navigation, returnToScreen } from '@/core/navigation'

export const SELECT_CUSTOMER = 'SelectCustomer'

/** A list that is open already comes back. */
export function pushToSelectCustomerScreen(navigation: Navigation) {
  returnToScreen(navigation, SELECT_CUSTOMER)
}
