import { pushTo } from '@/core/navigation'

export const CUSTOMER_DYNAMIC = 'CustomerDynamic'

/** `index`: 0 the reminders, 1 what friends have traded. */
export type CustomerDynamicParams = { index?: number }

export const pushToCustomerDynamicScreen = pushTo<CustomerDynamicParams>(CUSTOMER_DYNAMIC)
