/*
 * Lists what an advisor has shared and which friends opened it. A base set of visits is made once
 * per advisor from friends' reading, materials and plans, and is kept in shared state. Each
 * request copies that base, adds the shares recorded since, and sorts by latest activity.
 * Everything is matched by one key of type, id and plan id, so the same content always lands in
 * the same clue.
 */
import type { Advisor } from './advisors'
import { day, moment } from './days'
import { educationPlans } from './educationPlans'
import { visits } from './friendActivity'
import { type Friend, friendsOf } from './friends'
import { articleMaterials, type Share, sharedBy, videoMaterials } from './materials'
import { morningPapers } from './papers'
import { pensionPlans } from './pensionPlans'
import { customerOf, findPlanCustomer } from './planCustomers'
import { planning } from './planning'
import { dice } from './random'
import { state } from './state'

/** Something that an advisor has shared, with the friends who opened it, the latest first. */
export type Clue = {
  type: number
  id: string
  title: string
  planId: string
  label: string
  publishedOn: string
  shares: number
  visits: { friend: Friend; time: string }[]
}

/**
 * The type may be a number or a string, as 14 and "14" give the same key. A missing planId counts
 * as empty: type 14 with id "V3" becomes "14/V3/".
 */
const keyOf = ({ type, id, planId = '' }: { type: number | string; id: string; planId?: string }) =>
  [type, id, planId].join('/')

const LIVE = { type: 16, id: 'L1', title: '年中投资策略会', label: '直播' }

/** The visits before the start of the server, by key. */
const opened = state(() => new Map<string, Map<string, Clue>>())

function openedOf(advisor: Advisor): Map<string, Clue> {
  const known = opened.value.get(advisor.id)
  if (known) return known
  const clues = new Map<string, Clue>()
  // The first visit to a piece of content creates its clue, with a share count and the visit's
  // date as publishedOn unless the content brings its own. Later visits are only appended, so the
  // title and label of the first call stay.
  const note = (content: Partial<Clue> & Pick<Clue, 'type' | 'id'>, friend: Friend, time: string) => {
    const key = keyOf(content)
    const clue = clues.get(key)
    if (clue) return clue.visits.push({ friend, time })
    const rest = { title: '', planId: '', label: '', publishedOn: time.slice(0, 10) }
    return clues.set(key, { ...rest, ...content, shares: dice(`clue ${key}`).int(1, 12), visits: [{ friend, time }] })
  }
  const friends = friendsOf(advisor)
  for (const friend of friends) {
    for (const { NEWSPAPER_TYPE: type, NEWSPAPER_ID: id, TITLE: title, VIEW_DATE, VIEW_TIME } of visits(friend)) {
      note({ type, id, title }, friend, `${VIEW_DATE} ${VIEW_TIME}`)
    }
  }
  const materials = [
    ...videoMaterials().slice(0, 3).map(toVideo),
    ...articleMaterials().slice(0, 4).map(toArticle),
    ...morningPapers().slice(1, 3).map(toPaper),
    LIVE,
  ]
  for (const content of materials) {
    const chance = dice(`viewers ${keyOf(content)}`)
    // The filter finishes before the loop starts, so the rolls for who opened it all come before
    // those for when. Hours and minutes start at 10 and need no padding, which keeps times
    // comparable as text.
    for (const friend of friends.slice(0, 40).filter(() => chance.happens(0.3))) {
      note(content, friend, moment(chance.int(1, 12), `${chance.int(10, 21)}:${chance.int(10, 59)}`))
    }
  }
  for (const friend of friends.slice(0, 12).filter((each) => planning(customerOf(each)))) {
    const customer = customerOf(friend)
    const plan = [...educationPlans.of(customer), ...pensionPlans.of(customer)][0]
    // The customer's first plan decides the type, education before pension: 9 or 10 by the list it
    // came from, and 7 with no plan id if there is none.
    const type = plan ? (educationPlans.of(customer).includes(plan) ? 9 : 10) : 7
    note(toPlan({ type, id: customer.id, planId: plan?.id }), friend, moment(dice(friend.id).int(1, 20), '20:05'))
  }
  // The loops above add visits in no order of time. Sorting must come after all of them, as
  // cluesOf takes the first visit as the latest.
  for (const { visits } of clues.values()) visits.sort((one, other) => other.time.localeCompare(one.time))
  opened.value.set(advisor.id, clues)
  return clues
}

type Content = Pick<Clue, 'type' | 'id' | 'title' | 'label'>
const toVideo = ({ videoId: id, videoTitle: title }: ReturnType<typeof videoMaterials>[number]): Content => ({
  ...{ type: 14, id, title, label: '视频' },
})
const toArticle = ({ articleId: id, articleTitle: title }: ReturnType<typeof articleMaterials>[number]): Content => ({
  ...{ type: 15, id, title, label: '文章' },
})
const toPaper = ({ id, title }: { id: string; title: string }): Content => ({ type: 12, id, title, label: '早报' })

const planNames: Record<number, string> = {
  7: '家庭规划',
  8: '保障规划',
  9: '教育规划',
  10: '养老规划',
  11: '自由规划',
}
function toPlan({ type, id, planId = '' }: { type: number; id: string; planId?: string }) {
  // An empty name falls back to the general word as well, not just an unknown customer.
  const name = findPlanCustomer(id)?.name || '好友'
  return { type, id, planId, title: `${name}的${planNames[type]}`, label: '规划' }
}

/** The content of a share since the start; empty if the servers don't know it. */
function toContent({ type, id, planId }: Share): Partial<Clue> {
  const kind = Number(type)
  if (kind in planNames) return toPlan({ type: kind, id, planId })
  const all = [...videoMaterials().map(toVideo), ...articleMaterials().map(toArticle), ...morningPapers().map(toPaper)]
  return all.find((content) => content.type === kind && content.id === id) ?? {}
}

/** Sorted by the latest visit or share. */
export function cluesOf(advisor: Advisor): Clue[] {
  // The map is copied, and changed clues are replaced by new objects below, so that counting
  // shares leaves the kept base untouched. Otherwise each call would add the same shares again.
  const clues = new Map(openedOf(advisor))
  // A first visit can be asserted because a base clue is created together with one.
  const latest = new Map([...clues].map(([key, { visits }]) => [key, visits[0]!.time]))
  for (const share of sharedBy(advisor)) {
    const key = keyOf(share)
    const { id, planId, time } = share
    const nobody = { type: Number(share.type), id, planId, title: '', label: '', publishedOn: day(0), visits: [] }
    // Content that was never opened starts at 0 shares and gets its first below. Three shares of
    // it give one clue with 3 shares and no visits.
    const clue = clues.get(key) ?? { ...nobody, ...toContent(share), shares: 0 }
    clues.set(key, { ...clue, shares: clue.shares + 1 })
    // A share takes the place of the last visit as sort time; of several for one key, the last in
    // the list counts.
    latest.set(key, time)
  }
  return [...clues].sort(([a], [b]) => latest.get(b)!.localeCompare(latest.get(a)!)).map(([, clue]) => clue)
}

export const findClue = (advisor: Advisor, content: Parameters<typeof keyOf>[0]) =>
  cluesOf(advisor).find((clue) => keyOf(clue) === keyOf(content))
