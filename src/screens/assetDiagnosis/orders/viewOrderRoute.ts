import { type Navigation, pushTo, replaceToScreen } from '@/core/navigation'

export const ASSETS_DIAGNOSE_VIEW_ORDER = 'AssetsDiagnoseViewOrder'

export type OrderParams = { orderId: string }

export const pushToViewOrderScreen = pushTo<OrderParams>(ASSETS_DIAGNOSE_VIEW_ORDER)

export function replaceToViewOrderScreen(navigation: Navigation, params: OrderParams) {
  replaceToScreen(navigation, ASSETS_DIAGNOSE_VIEW_ORDER, params)
}
