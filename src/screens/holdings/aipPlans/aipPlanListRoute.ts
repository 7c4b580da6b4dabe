import { type Navigation, pushToScreen } from '@/core/navigation'

/** `type`: "now" for the automatic investments that run, "his" for those that have ended. */
export type AipPlanListParams = { customerId: string; type: 'now' | 'his'; isSuperClient?: boolean }

export function pushToAipPlanListScreen(navigation: Navigation, params: AipPlanListParams) {
  pushToScreen(navigation, 'AipPlanList', params)
}
