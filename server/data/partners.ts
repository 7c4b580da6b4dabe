import { registeredThisMonth } from './achievements'
import { type Advisor, findAdvisor } from './advisors'
import { type Colleague, colleagues } from './colleagues'
import { isPortfolio } from './friendFacts'
import { friendsOf } from './friends'
import { type Dice, dice } from './random'

/** The sample advisors lead the studio, or department, of their team. */
export const partnersOf = (leader: Advisor) => colleagues().filter(({ team }) => team === leader.team)

/** The numbers of friends who have bought a portfolio, who still hold one, and who are new this month. */
export function friendCounts({ id }: Pick<Colleague, 'id'>) {
  const advisor = findAdvisor(id)
  if (advisor) {
    const investors = friendsOf(advisor).filter(({ trades }) => trades.some(({ product }) => isPortfolio(product)))
    const holders = investors.filter(({ holdings }) => holdings.some(({ product }) => isPortfolio(product)))
    return { invested: investors.length, held: holders.length, added: registeredThisMonth(advisor) }
  }
  const chance = dice(`partner ${id}`)
  const invested = chance.happens(0.12) ? 0 : chance.int(6, 140)
  return { invested, held: Math.round(invested * (0.4 + chance.next() * 0.58)), added: chance.int(0, 6) }
}

/** The percentage of portfolio buyers who still hold one. */
export const retentionRate = ({ held, invested }: { held: number; invested: number }) =>
  invested ? Number(((held / invested) * 100).toFixed(1)) : 0

/** The number of days since somebody joined the company. Those who can't sign in joined within the last years. */
export const joinedDaysAgo = ({ id }: Pick<Colleague, 'id'>) =>
  findAdvisor(id)?.joinedDaysAgo ?? newOrOld(dice(`joined ${id}`))

const newOrOld = (chance: Dice) => (chance.happens(0.12) ? chance.int(0, 25) : chance.int(300, 1800))
