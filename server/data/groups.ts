/*
 * Gives an advisor three ready-made groups on first request. They are drawn from verified friends
 * and stored in shared state by advisor id. Later calls return that same array, so a caller's
 * changes last.
 */
import type { Advisor } from './advisors'
import { type Friend, friendsOf, stock } from './friends'
import { state } from './state'

/** A group of friends that an advisor has made. */
export type Group = { id: number; name: string; friendIds: string[] }

const groupsByAdvisor = state(() => new Map<string, Group[]>())

/** The advisor's own list. Changing it adds, renames or removes groups. */
export function groupsOf(advisor: Advisor): Group[] {
  const known = groupsByAdvisor.value.get(advisor.id)
  if (known) return known
  const friends = friendsOf(advisor).filter(({ isVerified }) => isVerified)
  const group = (id: number, name: string, belongs: (friend: Friend) => boolean, most: number): Group => ({
    id,
    name,
    friendIds: friends
      .filter(belongs)
      .slice(0, most)
      .map((friend) => friend.id),
  })
  // A friend can be in several groups. One without a riskType counts as 5 and stays out of the
  // second.
  const groups = [
    group(1, '重点客户', (friend) => stock(friend) > 1_000_000, 40),
    group(2, '稳健型家庭', ({ riskType }) => (riskType ?? 5) <= 2, 60),
    group(3, '准备养老', ({ age }) => age >= 50, 80),
  ]
  groupsByAdvisor.value.set(advisor.id, groups)
  return groups
}
