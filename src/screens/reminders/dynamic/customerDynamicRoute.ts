import { type Navigation, pushToScreen } from '@/core/navigation'

export type CustomerDynamicParams = { index?: number }

export function pushToCustomerDynamicScreen(navigation: Navigation, params: CustomerDynamicParams) {
  pushToScreen(navigation, 'CustomerDynamic', params)
}
