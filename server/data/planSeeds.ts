import { moment } from './days'
import type { PlanCustomer } from './planCustomers'
import { dice } from './random'

/** Plans that an advisor makes with a friend: for the children's education, safety, retirement and freedom. */
export const planKinds = { education: '子女教育', security: '安全保障', pension: '养老计划', freedom: '财务自由' }
export type PlanKind = keyof typeof planKinds

/** "1" made, "0" begun, "-1" not begun. */
export type PlanState = '1' | '0' | '-1'

/** How far planning with a customer had come on the first day, or null when nobody had begun. */
export function seeds({ id, knownDaysAgo }: PlanCustomer) {
  if (knownDaysAgo === null) return null
  const chance = dice(`planning ${id}`)
  // A name is typed in for a plan.
  if (chance.happens(id.startsWith('3') ? 0.1 : 0.6)) return null
  const states = Object.fromEntries(
    Object.keys(planKinds).map((kind) => [kind, chance.pick(['1', '1', '0', '-1'] as const)]),
  ) as Record<PlanKind, PlanState>
  // A plan for freedom is made in one go.
  if (states.freedom === '0') states.freedom = '1'
  return { updatedAt: moment(chance.int(1, Math.min(120, knownDaysAgo))), states }
}
