import { type Navigation, pushToScreen, replaceToScreen } from '@/core/navigation'

export const ASSETS_DIAGNOSE_VIEW_ORDER = 'AssetsDiagnoseViewOrder'

export type OrderParams = { orderId: string }

export function pushToViewOrderScreen(navigation: Navigation, params: OrderParams) {
  pushToScreen(navigation, ASSETS_DIAGNOSE_VIEW_ORDER, params)
}

export function replaceToViewOrderScreen(navigation: Navigation, params: OrderParams) {
  replaceToScreen(navigation, ASSETS_DIAGNOSE_VIEW_ORDER, params)
}
