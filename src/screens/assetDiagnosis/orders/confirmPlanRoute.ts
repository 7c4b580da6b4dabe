import { pushTo } from '@/core/navigation'
import type { OrderParams } from './viewOrderRoute'

export const ASSETS_DIAGNOSE_CONFIRM_PLAN = 'AssetsDiagnoseConfirmPlan'
export const pushToAssetsDiagnoseConfirmPlanScreen = pushTo<OrderParams>(ASSETS_DIAGNOSE_CONFIRM_PLAN)
