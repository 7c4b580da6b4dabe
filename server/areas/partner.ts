import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import { registeredThisMonth } from '../data/achievements'
import { type Advisor, findAdvisor } from '../data/advisors'
import { type Colleague, colleagues } from '../data/colleagues'
import { isPortfolio } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { avatar } from '../data/pictures'
import { dice } from '../data/random'

const partnersOf = (leader: Advisor) => colleagues().filter(({ team }) => team === leader.team)

/** How many friends have ever bought a portfolio, how many hold one, and how many are new this month. */
function figuresOf({ id }: Colleague) {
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

const percent = (held: number, invested: number) => (invested ? Number(((held / invested) * 100).toFixed(1)) : 0)

function studioOf(leader: Advisor) {
  const figures = partnersOf(leader).map(figuresOf)
  const sum = (name: 'invested' | 'held' | 'added') => figures.reduce((total, partner) => total + partner[name], 0)
  return { size: figures.length, invested: sum('invested'), held: sum('held'), added: sum('added'), figures }
}

/** What leaders see of the advisors who are partners in their studio. */
export const area: Area = {
  rest: {
    '/wd/partner/teamLeaderInfo': ({ advisor }) => {
      const { size, invested, held } = studioOf(advisor)
      return ok({
        HEAD_PIC: avatar(advisor.name).slice(1),
        USER_CNAME: advisor.name,
        TEAM_NAME: `${advisor.team},${advisor.studio}`,
        MNG_TOTAL: size,
        INVEST_NUM: invested,
        STOCK_NUM: held,
        TEAM_RETENTION_RATE: percent(held, invested),
      })
    },
    '/wd/partner/teamPlanToal': ({ advisor }) => {
      const { added, figures } = studioOf(advisor)
      const active = figures.filter((partner) => partner.added > 0).length
      return ok({ PLAN_MONTH: dayjs().format('YYYY-MM'), CUSTOMER_NUM: added, LIVE_MNG_TOTAL: active })
    },
    '/wd/partner/teamDataInfo': ({ advisor }) =>
      ok(
        partnersOf(advisor).map((partner) => {
          const { invested, held } = figuresOf(partner)
          return {
            USER_CNAME: partner.name,
            INVEST_NUM: invested,
            STOCK_NUM: held,
            RETENTION_RATE: String(percent(held, invested)),
          }
        }),
      ),
  },
}
