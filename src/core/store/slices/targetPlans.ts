/*
 * Keeps the target plans by order. Cars, houses and wishes share one list, so saving one kind must
 * include the others.
 */
import type { TargetPlan } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_TARGET_PLANS = 'set_target_plans'
export const setTargetPlansById = (orderId: string, target: TargetPlan[]) => ({
  type: SET_TARGET_PLANS,
  orderId,
  target,
})
export const targetPlans = entryReducer(
  SET_TARGET_PLANS,
  ({ orderId, target }: ReturnType<typeof setTargetPlansById>) => [orderId, target],
)
