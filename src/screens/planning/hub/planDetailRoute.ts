import { type Navigation, pushToScreen } from '@/core/navigation'

/** Where the advisor came from into planning. */
export const PlanDetailBackRouteFlagValue = {
  FromHomePage: '0',
  FromHistoryList: '1',
  FromMarketingCluesDetail: '2',
} as const

/** Decides where "back" leads from the plan hub and from finished plans; whoever opens them writes it. */
export const PlanDetailBackRouteFlag: {
  value: (typeof PlanDetailBackRouteFlagValue)[keyof typeof PlanDetailBackRouteFlagValue] | null
} = { value: null }

/** `customerId` is the friend's number in planning. */
export type PlanDetailParams = { customerId: number | string }

export function pushToVQMainPlanDetailScreen(navigation: Navigation, params: PlanDetailParams) {
  pushToScreen(navigation, 'VQMainPlanDetail', params)
}
