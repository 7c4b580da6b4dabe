/*
 * Names the screen of one automatic investment plan and builds the typed function that opens it.
 */
import { pushTo } from '@/core/navigation'
import type { AipPlanItem } from '@/core/requests/aipPlans'

export const AIP_PLAN_DETAIL = 'AipPlanDetail'

export type AipPlanDetailParams = { customerId: string; aipPlanItem: AipPlanItem }

export const pushToAipPlanDetailScreen = pushTo<AipPlanDetailParams>(AIP_PLAN_DETAIL)
