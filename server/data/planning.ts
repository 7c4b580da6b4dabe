import { moment } from './days'
import type { Friend } from './friends'
import { dice } from './random'

/** Plans that an advisor makes with a friend: for the children's education, safety, retirement and freedom. */
export const planKinds = { education: '子女教育', security: '安全保障', pension: '养老计划', freedom: '财务自由' }

/** "1" made, "0" begun, "-1" not begun. */
export type PlanState = '1' | '0' | '-1'

/** What is planned for a friend, or null when nobody has begun. */
export function planning(friend: Friend) {
  const chance = dice(`planning ${friend.id}`)
  if (!friend.isVerified || chance.happens(0.6)) return null
  const states = Object.keys(planKinds).map((kind) => [kind, chance.pick(['1', '1', '0', '-1'] as const)])
  return {
    updatedAt: moment(chance.int(1, Math.min(120, friend.registeredDaysAgo))),
    states: Object.fromEntries(states) as Record<keyof typeof planKinds, PlanState>,
  }
}
