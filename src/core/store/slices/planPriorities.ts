/*
 * Keeps the ranking of an order's plans. The list is stored as passed and isn't sorted by priority
 * here, so readers can't count on that order.
 */
import type { PlanPriority } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_PLAN_PRIORITIES = 'set_plan_priorities'
export const setPlanPrioritiesById = (orderId: string, priorities: PlanPriority[]) => ({
  type: SET_PLAN_PRIORITIES,
  orderId,
  priorities,
})
export const planPriorities = entryReducer(
  SET_PLAN_PRIORITIES,
  ({ orderId, priorities }: ReturnType<typeof setPlanPrioritiesById>) => [orderId, priorities],
)
