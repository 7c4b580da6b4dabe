/*
 * Grades a manager's people by stars and sorts them into lists: who is close to the next star, who
 * may lose one, and who rose, stayed or fell between two ratings. `standing` turns holdings into
 * the two rated figures, and `starsAt` counts the targets that they meet. `starSystem` grades
 * everybody first, then has `compare` set the present figures of the chosen people beside a
 * target.
 */
import { findAdvisor } from './advisors'
import { type Person, stockIn } from './books'
import { holdsFundCertificate } from './certificates'
import { dice } from './random'
import { starNames, targets } from './starGrades'

/** The star grades of a manager's people. */

function standing(person: Person, monthsAgo = 0) {
  const stock = stockIn([person], monthsAgo)
  const yuan = stock.public + stock.private
  return { yuan, scale: Math.round(yuan / 10_000), friends: stock.holders }
}

function starsAt(person: Person, monthsAgo: number): number {
  const { scale, friends } = standing(person, monthsAgo)
  // Both targets rise from star to star, so the ones that are met always come first and their
  // count is the grade. A scale of 1600 with 30 friends passes 500/20 but not 1500/45, which gives
  // one star.
  return targets.filter(([leastScale, leastFriends]) => scale >= leastScale && friends >= leastFriends).length
}

/** The rating at the start of a quarter counts the results until then. */
const sinceRating = () => (new Date().getMonth() % 3) + 1

/** 0 to 5. For accounts that can sign in, it is the grade that they see themselves. */
export const starsOf = (person: Person) => starsAt(person, findAdvisor(person.id) ? 0 : sinceRating())
/**
 * The rating one quarter earlier. In May `sinceRating` gives 2, which is March, and this looks 5
 * months back, to December.
 */
const starsBefore = (person: Person) => starsAt(person, sinceRating() + 3)

export const countStars = (people: readonly Person[]) => people.filter((person) => starsOf(person) > 0).length
/**
 * Takes the month as given, without going back to the last rating as `countStars` does for people
 * without an account.
 */
export const countStarsAt = (people: readonly Person[], monthsAgo: number) =>
  people.filter((person) => starsAt(person, monthsAgo) > 0).length

function isQualified(person: Person) {
  const advisor = findAdvisor(person.id)
  return advisor ? holdsFundCertificate(advisor) : dice(`certificate ${person.id}`).happens(0.8)
}

/** An advisor's figures beside the requirements for that many stars. */
function compare(person: Person, stars: number) {
  const now = standing(person)
  // The clamp keeps the index within `targets`: someone without a star is measured against the
  // first one, and nobody against more than the fifth.
  const [scale, friends] = targets[Math.min(Math.max(stars, 1), targets.length) - 1]!
  // The grade here can stem from the last rating while the amounts are today's, so the two need
  // not match. The team name is cut by the length of the city, which relies on it beginning with
  // the city.
  const row = {
    managerUserId: person.id,
    managerUserName: person.name,
    // Grade 1 means no star.
    starIdCur: starsOf(person) + 1,
    shopmngAreaname: person.city,
    shopmngTeamname: person.team.slice(person.city.length),
    priorPeriodStarName: starNames[starsBefore(person)],
    fhjSimuStockAmount: Number(now.yuan.toFixed(2)),
    targetStockScale: scale,
    fhjSimuStockUsers: now.friends,
    targetStockCustomerNum: friends,
    isFundQualify: isQualified(person) ? 1 : 0,
  }
  // The weaker of the two figures decides. With 420 of 500 and 18 of 20 the progress is 0.84, not
  // 0.9.
  return { row, progress: Math.min(now.scale / scale, now.friends / friends) }
}

/** The lists with their lengths. */
const counted = (lists: Record<string, { row: unknown }[]>) =>
  Object.fromEntries(
    Object.entries(lists).flatMap(([name, items]) => [
      [name, items.map(({ row }) => row)],
      [`${name}Num`, items.length],
    ]),
  )

export function starSystem(people: readonly Person[]) {
  const rated = people.map((person) => ({ person, stars: starsOf(person), before: starsBefore(person) }))
  // `more` picks the target: 0 compares with the star already held, 1 with the next one.
  const compared = (fits: (one: (typeof rated)[number]) => boolean, more = 0) =>
    rated.filter(fits).map(({ person, stars }) => compare(person, stars + more))
  const holding = (wanted: number) => rated.filter(({ stars }) => stars === wanted).length
  // From 80% of the next star on, a person is listed as about to rise; below 80% of the held star,
  // as about to fall. The first list leaves out five stars and the second leaves out none, as
  // there is nothing further to gain or lose.
  return {
    planStarMap: counted({
      planUpStar: compared(({ stars }) => stars < targets.length, 1).filter(({ progress }) => progress >= 0.8),
      planFallStar: compared(({ stars }) => stars > 0).filter(({ progress }) => progress < 0.8),
    }),
    priorPeriodMap: counted({
      upStar: compared(({ stars, before }) => stars > before),
      keepStar: compared(({ stars, before }) => stars > 0 && stars === before),
      fallStar: compared(({ stars, before }) => stars < before),
    }),
    starGroupMap: {
      wealthCounselorNum: holding(0),
      oneStarNum: holding(1),
      twoStarNum: holding(2),
      threeStarNum: holding(3),
      fourStarNum: holding(4),
      fiveStarNum: holding(5),
    },
  }
}
