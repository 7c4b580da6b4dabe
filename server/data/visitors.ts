/*
 * Turns the clues about an advisor's shared content around: from content with its visits to
 * friends with theirs. visitorsById builds this once for each advisor and keeps it in a map, from
 * which visitorsOf and findVisitor read. shareTimes is independent of that and combines recorded
 * shares with drawn ones.
 */
import type { Advisor } from './advisors'
import { type Clue, cluesOf } from './clues'
import { day } from './days'
import type { Friend } from './friends'
import { sharedBy } from './materials'
import { dice } from './random'
import { state } from './state'

/** `time` is "2030-05-01 09:30". */
export type Visit = Pick<Clue, 'type' | 'id' | 'title'> & { time: string }
export type Visitor = { friend: Friend; visits: Visit[] }

const visitors = state(() => new Map<string, Map<string, Visitor>>())

function visitorsById(advisor: Advisor): Map<string, Visitor> {
  const known = visitors.value.get(advisor.id)
  // An advisor without visitors has an empty map here, which also counts as known. Clues that
  // change later don't alter a stored entry.
  if (known) return known
  const found = new Map<string, Visitor>()
  for (const { type, id, title, visits } of cluesOf(advisor)) {
    for (const { friend, time } of visits) {
      const visitor = found.get(friend.id) ?? { friend, visits: [] }
      visitor.visits.push({ type, id, title, time })
      found.set(friend.id, visitor)
    }
  }
  // This has to come before the sorting of the visitors, which takes the first visit as the
  // latest. A visitor is created only together with a visit, so there is a first one.
  for (const { visits } of found.values()) visits.sort((one, other) => other.time.localeCompare(one.time))
  const latestFirst = [...found].sort(([, a], [, b]) => b.visits[0]!.time.localeCompare(a.visits[0]!.time))
  // A Map keeps the order of insertion, and visitorsOf passes that order on.
  visitors.value.set(advisor.id, new Map(latestFirst))
  return visitorsById(advisor)
}

/** The friends who have opened shared content, sorted by their latest visit. */
export const visitorsOf = (advisor: Advisor) => [...visitorsById(advisor).values()]
export const findVisitor = (advisor: Advisor, friendId: string | undefined) => visitorsById(advisor).get(friendId ?? '')

/** The times at which the advisor shared something, such as "2030-05-01 09:30:00". */
export function shareTimes(advisor: Advisor): string[] {
  const since = sharedBy(advisor)
  const before = cluesOf(advisor).flatMap(({ type, id, planId, shares }) => {
    const isSame = (share: (typeof since)[number]) =>
      Number(share.type) === type && share.id === id && share.planId === planId
    const chance = dice(`share times ${type} ${id} ${planId}`)
    // Only shares without a record get a drawn time: 5 shares with 2 recorded give 3. The result
    // isn't sorted by time.
    return Array.from(
      { length: shares - since.filter(isSame).length },
      () => `${day(chance.int(1, 45))} ${String(chance.int(7, 22)).padStart(2, '0')}:30:00`,
    )
  })
  return [...since.map(({ time }) => time), ...before]
}
