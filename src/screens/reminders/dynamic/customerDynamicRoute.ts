import { pushTo } from '@/core/navigation'

export const CUSTOMER_DYNAMIC = 'CustomerDynamic'

/** `index`: 0 for reminders, 1 for the friends' trades. */
export type CustomerDynamicParams = { index?: number }

export const pushToCustomerDynamicScreen = pushTo<CustomerDynamicParams>(CUSTOMER_DYNAMIC)
