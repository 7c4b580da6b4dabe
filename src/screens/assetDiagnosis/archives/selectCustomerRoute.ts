import { type Navigation, returnToScreen } from '@/core/navigation'

export const SELECT_CUSTOMER = 'SelectCustomer'

/** Returns to the list if it is open already. */
export function pushToSelectCustomerScreen(navigation: Navigation) {
  returnToScreen(navigation, SELECT_CUSTOMER)
}
