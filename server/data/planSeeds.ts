import { moment } from './days'
import type { PlanCustomer } from './planCustomers'
import { dice } from './random'

/** Plans that an advisor makes with a friend: for the children's education, safety, retirement and freedom. */
export const planKinds = { education: '子女教育', security: '安全保障', pension: '养老计划', freedom: '财务自由' }
export type PlanKind = keyof typeof planKinds

/** "1" made, "0" begun, "-1" not begun. */
export type PlanState = '1' | '0' | '-1'

/** How far planning with a friend had come on the first day, or null when nobody had begun. */
export function seeds({ friend }: PlanCustomer) {
  if (!friend?.isVerified) return null
  const chance = dice(`planning ${friend.id}`)
  if (chance.happens(0.6)) return null
  const states = Object.keys(planKinds).map((kind) => [kind, chance.pick(['1', '1', '0', '-1'] as const)])
  return {
    updatedAt: moment(chance.int(1, Math.min(120, friend.registeredDaysAgo))),
    states: Object.fromEntries(states) as Record<PlanKind, PlanState>,
  }
}

export const seedState = (customer: PlanCustomer, kind: PlanKind): PlanState => seeds(customer)?.states[kind] ?? '-1'
