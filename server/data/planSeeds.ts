import { moment } from './days'
import type { PlanCustomer } from './planCustomers'
import { dice } from './random'

/** The plans that an advisor makes for a friend: education of the children, safety, retirement and freedom. */
export const planKinds = { education: '子女教育', security: '安全保障', pension: '养老计划', freedom: '财务自由' }
export type PlanKind = keyof typeof planKinds

/** "1" complete, "0" begun, "-1" not begun. */
export type PlanState = '1' | '0' | '-1'

/** The state of a customer's plans at the start; null if there are none. */
export function seeds({ id, knownDaysAgo }: PlanCustomer) {
  if (knownDaysAgo === null) return null
  const chance = dice(`planning ${id}`)
  // A typed-in name almost always has a plan.
  if (chance.happens(id.startsWith('3') ? 0.1 : 0.6)) return null
  const states = Object.fromEntries(
    Object.keys(planKinds).map((kind) => [kind, chance.pick(['1', '1', '0', '-1'] as const)]),
  ) as Record<PlanKind, PlanState>
  // Plans for freedom have only one step, so they are never half done.
  if (states.freedom === '0') states.freedom = '1'
  return { updatedAt: moment(chance.int(1, Math.min(120, knownDaysAgo))), states }
}
