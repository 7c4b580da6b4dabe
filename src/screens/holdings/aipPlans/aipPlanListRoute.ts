import { pushTo } from '@/core/navigation'

export const AIP_PLAN_LIST = 'AipPlanList'

/** `type`: "now" for the automatic investments that run, "his" for those that have ended. */
export type AipPlanListParams = { customerId: string; type: 'now' | 'his'; isSuperClient?: boolean }

export const pushToAipPlanListScreen = pushTo<AipPlanListParams>(AIP_PLAN_LIST)
