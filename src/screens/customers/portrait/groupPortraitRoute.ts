import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToCustomerGroupPortraitScreen(navigation: Navigation) {
  pushToScreen(navigation, 'CustomerGroupPortrait')
}
