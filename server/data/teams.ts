import dayjs from 'dayjs'
import { invested } from './achievements'
import { type Advisor, findAdvisor } from './advisors'
import { type Person, salesIn } from './books'
import { monthStart } from './days'
import { joinedDaysAgo, partnersOf } from './partners'
import { dice } from './random'
import { monthOf } from './summaries'

/** The sales of an advisor's team, by month and person. Amounts are in yuan. */

/** Money-market funds don't count. */
export const tradedBy = (person: Person, monthsAgo: number) => {
  const sales = salesIn([person], monthsAgo)
  return sales.public + sales.private
}

export function investedBy(person: Person, monthsAgo: number) {
  const advisor = findAdvisor(person.id)
  if (advisor) return invested(advisor, monthOf(dayjs().subtract(monthsAgo, 'month')), () => true)
  return tradedBy(person, monthsAgo) * (1 + dice(`money of ${person.id} ${monthsAgo}`).next() * 0.2)
}

/** The members at the end of the month. */
export const membersIn = (leader: Advisor, monthsAgo: number) =>
  partnersOf(leader).filter((person) => monthsAgo === 0 || joinedDaysAgo(person) >= monthStart(monthsAgo - 1))

export const months = (count: number, from = 0) => Array.from({ length: count }, (_, index) => from + index)

export const teamSales = (leader: Advisor, monthsAgo: number[]) =>
  monthsAgo.reduce(
    (sum, month) => {
      const sales = salesIn(membersIn(leader, month), month)
      return { public: sum.public + sales.public, private: sum.private + sales.private }
    },
    { public: 0, private: 0 },
  )

export const teamTraded = (leader: Advisor, monthsAgo: number[]) => {
  const sales = teamSales(leader, monthsAgo)
  return sales.public + sales.private
}

/** The monthly sales from which on a member counts as active. */
const ACTIVE = 100_000
export const activeIn = (leader: Advisor, monthsAgo: number) =>
  membersIn(leader, monthsAgo).filter((person) => tradedBy(person, monthsAgo) >= ACTIVE).length
