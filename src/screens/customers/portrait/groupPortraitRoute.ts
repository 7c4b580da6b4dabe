import { pushTo } from '@/core/navigation'

export const CUSTOMER_GROUP_PORTRAIT = 'CustomerGroupPortrait'
export const pushToCustomerGroupPortraitScreen = pushTo(CUSTOMER_GROUP_PORTRAIT)
