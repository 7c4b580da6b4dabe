import { type Navigation, pushToScreen } from '@/core/navigation'

export const CUSTOMER_DYNAMIC = 'CustomerDynamic'

/** `index`: 0 the reminders, 1 what friends have traded. */
export type CustomerDynamicParams = { index?: number }

export function pushToCustomerDynamicScreen(navigation: Navigation, params: CustomerDynamicParams) {
  pushToScreen(navigation, CUSTOMER_DYNAMIC, params)
}
