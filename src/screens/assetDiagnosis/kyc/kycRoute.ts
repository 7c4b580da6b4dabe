import { type Navigation, pushTo, replaceToScreen } from '@/core/navigation'
import type { VQSex } from '@/screens/planning/planningCodes'

export const ASSETS_DIAGNOSE_KYC = 'AssetsDiagnoseKYC'

export type KycRouteParams = {
  /** Replaced by the customer's name as the server has it, once the order is loaded. */
  customerId?: string
  customerName?: string
  customerSex?: VQSex | null
  /** Empty for a new order. */
  orderId: string
  /** A `KYCOrderStatus`; what may be done with the answers depends on it. */
  orderStatus: string
  /** The screen from which the questions were opened. */
  fromModule: string
}

export const pushToAssetsDiagnoseKYCScreen = pushTo<KycRouteParams>(ASSETS_DIAGNOSE_KYC)

export function replaceToAssetsDiagnoseKYCScreen(navigation: Navigation, params: KycRouteParams) {
  replaceToScreen(navigation, ASSETS_DIAGNOSE_KYC, params)
}
