import { type Call, refuse } from '../area'
import { allAdvisors, findAdvisor } from './advisors'
import { type Person, salesIn, stockIn } from './books'
import { colleagues } from './colleagues'
import { isPrivate, isPublic } from './friendFacts'
import { type Friend, friendsOf, levelNames, stock } from './friends'

/** The people for whom each manager answers: everybody for a leader, some teams for an institutional advisor. */

export const organisation = 'Tavric直营总部'

/** Cities or single teams. If no advisor is named, one of their own people looks after them. */
const duties: [advisorId: string | null, places: string[]][] = [
  ['100003', ['杭州三组', '杭州四组', '苏州', '厦门']],
  ['100008', ['杭州一组', '杭州二组', '青岛']],
  [null, ['成都']],
  [null, ['武汉一组', '武汉二组']],
  [null, ['武汉三组', '武汉四组', '长沙']],
  [null, ['西安']],
]

export const consultants = () =>
  duties.map(([advisorId, places]) => {
    const people: Person[] = colleagues().filter(({ team }) => places.some((place) => team.startsWith(place)))
    const { id, name } = (advisorId && findAdvisor(advisorId)) || people[0]!
    return { id, name, people }
  })

/** The people whom the caller manages in the requested role: "1" leader, "2" institutional advisor. */
export function managedBy({ advisor, params }: Pick<Call, 'advisor' | 'params'>): Person[] {
  const isLeader = params.loginType === '1'
  if (![1, isLeader ? 2 : 3].includes(advisor.dashboards)) return refuse('您暂无查看权限')
  return isLeader ? colleagues() : (consultants().find(({ id }) => id === advisor.id)?.people ?? [])
}

export function groupBy(people: readonly Person[], place: 'city' | 'team'): [string, Person[]][] {
  const groups = new Map<string, Person[]>()
  for (const person of people) groups.set(person[place], [...(groups.get(person[place]) ?? []), person])
  return [...groups]
}

const round = (value: number) => Number(value.toFixed(2))

/** The figures of several people together, for their manager. */
export function showBook(people: readonly Person[], monthsAgo = 0) {
  const [stock, sales] = [stockIn(people, monthsAgo), salesIn(people, monthsAgo)]
  return {
    allStockAmount: round(stock.public + stock.private),
    allStockUser: stock.holders,
    allAmountMonth: round(sales.public + sales.private),
    fhuoInvestUserMonth: sales.buyers,
  }
}

const holdsPublicFunds = (friend: Friend) =>
  stock(friend, isPublic) >= 250_000 ||
  friend.plans.some(({ state, amount }) => state === 'running' && amount >= 10_000)
const holdsPrivateFunds = (friend: Friend) => stock(friend, isPrivate) > 0

/** Friends with large holdings, the largest first. `kind`: "1" public funds, "2" private funds. */
export function bigClients(people: readonly Person[], kind = '') {
  const isBig = (friend: Friend) =>
    (kind !== '2' && holdsPublicFunds(friend)) || (kind !== '1' && holdsPrivateFunds(friend))
  return allAdvisors()
    .filter((advisor) => people.includes(advisor))
    .flatMap((advisor) =>
      friendsOf(advisor)
        .filter(isBig)
        .map((friend) => ({
          id: friend.id,
          userId: friend.id,
          userName: friend.name,
          userLevelName: levelNames[friend.level],
          shopmngUnitname: advisor.studio,
          shopmngAreaname: advisor.city,
          shopmngTeamname: advisor.team.slice(advisor.city.length),
          shopmngName: advisor.name,
          gmStockAmount: stock(friend, isPublic),
          smStockAmount: stock(friend, isPrivate),
        })),
    )
    .sort((one, other) => other.gmStockAmount + other.smStockAmount - one.gmStockAmount - one.smStockAmount)
}
