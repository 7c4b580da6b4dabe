import { freedomPlansOf } from './freedomPlans'
import type { Friend } from './friends'
import { findPlanCustomer } from './planCustomers'
import { type PlanKind, type PlanState, seeds } from './planSeeds'
import { securityPlanOf } from './securityPlans'

/** What is planned for a friend by now, or null when nobody has begun. */
export function planning(friend: Friend): { updatedAt: string; states: Record<PlanKind, PlanState> } | null {
  const customer = findPlanCustomer(friend.id)!
  const first = seeds(customer)
  const security = securityPlanOf(customer)
  const states: Record<PlanKind, PlanState> = {
    education: first?.states.education ?? '-1',
    security: security && !security.isDeleted ? (security.node === 5 ? '1' : '0') : '-1',
    pension: first?.states.pension ?? '-1',
    freedom: freedomPlansOf(customer).some(({ isDeleted }) => !isDeleted) ? '1' : '-1',
  }
  const isBegun = Object.values(states).some((state) => state !== '-1')
  return isBegun ? { updatedAt: security?.updatedAt ?? first?.updatedAt ?? '', states } : null
}
