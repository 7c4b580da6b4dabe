import { type Navigation, pushToScreen } from '@/core/navigation'

export const AIP_PLAN_LIST = 'AipPlanList'

/** `type`: "now" for the automatic investments that run, "his" for those that have ended. */
export type AipPlanListParams = { customerId: string; type: 'now' | 'his'; isSuperClient?: boolean }

export function pushToAipPlanListScreen(navigation: Navigation, params: AipPlanListParams) {
  pushToScreen(navigation, AIP_PLAN_LIST, params)
}
