/*
 * Ranks colleagues, studios and teams for a set of awards and grades the places. Figures are
 * either sales of twelve months, summed once per person and then kept in state, or numbers drawn
 * by dice from the person's id. rankingOf sorts and grades them on each call, and both exports
 * read from it, so the flag in the list of awards agrees with the ranking itself.
 */
import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { type Colleague, colleagues } from './colleagues'
import { avatar } from './pictures'
import { dice } from './random'
import { state } from './state'
import { monthOf } from './summaries'
import { soldBy } from './weeklyReport'

/** The first grade is the best. A grade ends at a rank, or begins above a figure. */
type Award = { rank: () => Ranked[] } & ({ ends: number[] } | { above: number[] })
type Ranked = { id: string; face: string; name: string; unit: string; figure: number }

/**
 * The current month and the eleven before it. Subtracting months from the 31st ends on the last
 * day of a shorter month, so none is skipped.
 */
const lastMonths = () => Array.from({ length: 12 }, (_, months) => monthOf(dayjs().subtract(months, 'month')))
const sales = state(() => new Map<string, number>())
function inYear(one: Colleague | Advisor): number {
  const sold = sales.value.get(one.id) ?? lastMonths().reduce((sum, month) => sum + soldBy(one, month), 0)
  sales.value.set(one.id, sold)
  return sold
}
/**
 * The face stays the person's own name even when groups puts a studio in the name, so the picture
 * is still the leader's.
 */
const person = (one: Colleague | Advisor, figure = inYear(one)): Ranked => ({
  id: one.id,
  face: one.name,
  name: one.name,
  unit: one.studio,
  figure,
})

/** Some of the colleagues, each with a number for this kind of business. */
const some = (kind: string, least: number, most: number) =>
  colleagues()
    .filter(({ id }) => dice(`${kind} ${id}`).happens(0.12))
    .map((one) => person(one, dice(`${kind} figure ${one.id}`).int(least, most)))

/** The sales of studios or teams, under the name of the member who sells most. */
function groups(name: 'studio' | 'team') {
  const members = new Map<string, Ranked[]>()
  for (const one of colleagues()) members.set(one[name], [...(members.get(one[name]) ?? []), person(one)])
  return [...members].map(([unit, people]): Ranked => {
    // With equal figures, the member who comes first leads.
    const leader = people.reduce((best, one) => (one.figure > best.figure ? one : best))
    const figure = people.reduce((sum, one) => sum + one.figure, 0)
    // The id stays the leader's in both cases, so only the leader is marked as the advisor's own
    // entry.
    return name === 'studio'
      ? { ...leader, name: unit, unit: `负责人 ${leader.name}`, figure }
      : { ...leader, unit, figure }
  })
}

const awards: Record<string, Award> = {
  CF_LCS_LIST: { ends: [3, 10, 20, 30, 50], rank: () => colleagues().map((one) => person(one)) },
  CF_GROUP_LIST: { ends: [3, 6, 10, 15, 20], rank: () => groups('studio') },
  CF_MANAGER_LIST: { ends: [1, 3, 5, 10], rank: () => groups('team') },
  CF_FC_LIST: { ends: [1, 3, 6, 10, 20], rank: () => groups('team').slice(4) },
  BOLE_LIST: { ends: [1, 3, 5, 10], rank: () => some('scout', 10_000, 900_000) },
  GLOBAL_MILLION_LIST: {
    above: [1_191_000, 595_500, 198_500, 150_000],
    // Figures up to 150,000 are above none of the limits, so these people drop out of the list.
    rank: () => some('commission', 80_000, 1_500_000),
  },
  GLOBAL_CONFIG_LIST: { ends: [1, 3, 5, 10], rank: () => some('abroad', 100_000, 3_000_000) },
  JIABAN_SERVICE_LIST: { ends: [3, 6, 10, 20], rank: () => some('family office', 1, 38) },
}

function rankingOf(category: string) {
  const award = awards[category]
  if (!award) return []
  // findIndex gives -1 when nothing fits, which becomes grade 0. With ends of 3 and 10, index 3
  // (rank 4) gets grade 2. A figure of 200,000 passes the third limit of GLOBAL_MILLION_LIST and
  // gets grade 3.
  const gradeOf = (index: number, figure: number) =>
    1 +
    ('ends' in award ? award.ends.findIndex((end) => index < end) : award.above.findIndex((least) => figure > least))
  // Sorting changes the array in place, so rank() must return a new one. Grades by rank need the
  // sorted index, so they come after it.
  return award
    .rank()
    .sort((one, other) => other.figure - one.figure)
    .map((one, index) => ({ ...one, rank: index + 1, grade: gradeOf(index, one.figure) }))
    .filter(({ grade }) => grade > 0)
}

export const awardLists = (advisor: Advisor) =>
  Object.keys(awards).map((categoryName) => ({
    categoryName,
    meFlag: rankingOf(categoryName).some(({ id }) => id === advisor.id) ? '1' : '0',
  }))

export const showRanking = (advisor: Advisor, category = '') =>
  rankingOf(category).map(({ id, face, name, unit, figure, rank, grade }) => ({
    userId: id,
    userName: name,
    unitName: unit,
    headPic: avatar(face),
    rankNo: rank,
    ...(category === 'JIABAN_SERVICE_LIST' ? { orderNum: figure } : { amount: figure.toFixed(2) }),
    tagName: String(grade),
    selfFlag: id === advisor.id ? '1' : '0',
  }))
