import { type Navigation, pushTo, returnToScreen } from '@/core/navigation'
import { VQ_MAIN_HISTORY_PLANS } from '../history/historyPlansRoute'

export const VQ_MAIN_PLAN_DETAIL = 'VQMainPlanDetail'

/** The place from which the advisor came to the plans. */
export const PlanDetailBackRouteFlagValue = {
  FromHomePage: '0',
  FromHistoryList: '1',
  FromMarketingCluesDetail: '2',
} as const

/** The target of "back" in the plan hub and in finished plans, set by the screen that opens them. */
export const PlanDetailBackRouteFlag: {
  value: (typeof PlanDetailBackRouteFlagValue)[keyof typeof PlanDetailBackRouteFlagValue] | null
} = { value: null }

/** `customerId` is the customer's id in planning, not the friend's user id. */
export type PlanDetailParams = { customerId: number | string }

export const pushToVQMainPlanDetailScreen = pushTo<PlanDetailParams>(VQ_MAIN_PLAN_DETAIL)

/**
 * Back to where the advisor came from: from the plan hub to the list of plans, from a finished plan to the hub. A
 * screen that is open comes back as it was; one that can't be opened without parameters gives way to the main tabs.
 */
export function leavePlans(navigation: Navigation, listName = VQ_MAIN_HISTORY_PLANS) {
  const name = cameFrom(listName)
  const open = navigation.getState()?.routes.findLast((route) => route.name === name)
  if (open && name !== 'Main') returnToScreen(navigation, name, open.params)
  else returnToScreen(navigation, name === VQ_MAIN_HISTORY_PLANS ? name : 'Main')
}

function cameFrom(listName: string) {
  if (PlanDetailBackRouteFlag.value === PlanDetailBackRouteFlagValue.FromHistoryList) return listName
  return PlanDetailBackRouteFlag.value === PlanDetailBackRouteFlagValue.FromMarketingCluesDetail
    ? 'MarketingCluesDetail'
    : 'Main'
}
