import { type Navigation, pushToScreen } from '@/core/navigation'

export const CUSTOMER_GROUP_PORTRAIT = 'CustomerGroupPortrait'

export function pushToCustomerGroupPortraitScreen(navigation: Navigation) {
  pushToScreen(navigation, CUSTOMER_GROUP_PORTRAIT)
}
