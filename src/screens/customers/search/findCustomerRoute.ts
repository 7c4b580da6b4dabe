import { type Navigation, pushToScreen } from '@/core/navigation'

export const FIND_CUSTOMER = 'FindCustomer'

export function pushToFindCustomerScreen(navigation: Navigation) {
  pushToScreen(navigation, FIND_CUSTOMER)
}
