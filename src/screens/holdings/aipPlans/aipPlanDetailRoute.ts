import { type Navigation, pushToScreen } from '@/core/navigation'
import type { AipPlanItem } from '@/core/requests/aipPlans'

export const AIP_PLAN_DETAIL = 'AipPlanDetail'

export type AipPlanDetailParams = { customerId: string; aipPlanItem: AipPlanItem }

export function pushToAipPlanDetailScreen(navigation: Navigation, params: AipPlanDetailParams) {
  pushToScreen(navigation, AIP_PLAN_DETAIL, params)
}
