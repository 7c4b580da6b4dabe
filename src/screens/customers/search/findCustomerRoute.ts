/*
 * Names a screen and makes the function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const FIND_CUSTOMER = 'FindCustomer'
export const pushToFindCustomerScreen = pushTo(FIND_CUSTOMER)
