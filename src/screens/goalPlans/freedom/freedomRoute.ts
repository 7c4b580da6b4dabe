import { pushTo } from '@/core/navigation'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'

export const VQ_FREEDOM_PLAN_EDIT = 'VQFreedomPlanEdit'

/** `planId`: the plan to make anew. */
export type FreedomRouteParams = { customerId: number | string; planId?: string; schedule: VQPlaneSchedule }

export const pushToVQFreedomPlanEditScreen = pushTo<FreedomRouteParams>(VQ_FREEDOM_PLAN_EDIT)
