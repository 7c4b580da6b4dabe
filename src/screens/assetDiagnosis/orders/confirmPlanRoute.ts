import { type Navigation, pushToScreen } from '@/core/navigation'
import type { OrderParams } from './viewOrderRoute'

export const ASSETS_DIAGNOSE_CONFIRM_PLAN = 'AssetsDiagnoseConfirmPlan'

export function pushToAssetsDiagnoseConfirmPlanScreen(navigation: Navigation, params: OrderParams) {
  pushToScreen(navigation, ASSETS_DIAGNOSE_CONFIRM_PLAN, params)
}
