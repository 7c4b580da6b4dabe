/*
 * Gathers a customer's plans of four kinds and reduces them to one state for each kind. Both
 * planning and deleteAllPlans start from plansOf, which leaves out deleted plans, so a deleted
 * plan no longer affects states or times. Deletion only sets a flag on the plan objects and takes
 * nothing out of a list.
 */
import { educationPlans } from './educationPlans'
import { freedomPlans } from './freedomPlans'
import type { GoalPlan } from './goalPlans'
import { pensionPlans } from './pensionPlans'
import type { PlanCustomer } from './planCustomers'
import type { PlanKind, PlanState } from './planSeeds'
import { type SecurityPlan, securityPlanOf } from './securityPlans'

export type Plans = { security: SecurityPlan | null } & Record<Exclude<PlanKind, 'security'>, GoalPlan[]>

/** The customer's plans, the newest first. */
export function plansOf(customer: PlanCustomer): Plans {
  // The filter makes a new array, so reverse() doesn't disturb the list that of() returned.
  const kept = (plans: GoalPlan[]) => plans.filter(({ isDeleted }) => !isDeleted).reverse()
  const security = securityPlanOf(customer)
  return {
    education: kept(educationPlans.of(customer)),
    security: security && !security.isDeleted ? security : null,
    pension: kept(pensionPlans.of(customer)),
    freedom: kept(freedomPlans.of(customer)),
  }
}

/** The present state of a customer's plans; null if there are none. */
export function planning(customer: PlanCustomer) {
  const { security, ...goals } = plansOf(customer)
  // One made plan is enough: one made and two unfinished give "1".
  const stateOf = (plans: { isMade: boolean }[]): PlanState =>
    plans.length === 0 ? '-1' : plans.some(({ isMade }) => isMade) ? '1' : '0'
  const states: Record<PlanKind, PlanState> = {
    education: stateOf(goals.education),
    security: stateOf(security ? [{ isMade: security.node === 5 }] : []),
    pension: stateOf(goals.pension),
    freedom: stateOf(goals.freedom),
  }
  const all = [...Object.values(goals).flat(), ...(security ? [security] : [])]
  if (all.length === 0) return null
  // Without a comparator sort() compares text, so the times need a format whose text order is
  // their time order. createdAt is the oldest updatedAt among the remaining plans.
  const times = all.map(({ updatedAt }) => updatedAt).sort()
  return { updatedAt: times.at(-1)!, createdAt: times[0]!, states }
}

export function deleteAllPlans(customer: PlanCustomer) {
  const { security, ...goals } = plansOf(customer)
  for (const plan of [...Object.values(goals).flat(), ...(security ? [security] : [])]) plan.isDeleted = true
}
