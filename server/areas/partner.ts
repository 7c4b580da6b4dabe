import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import type { Advisor } from '../data/advisors'
import { cardOf } from '../data/cards'
import { friendCounts, partnersOf, retentionRate } from '../data/partners'
import { avatar } from '../data/pictures'

function studioOf(leader: Advisor) {
  const figures = partnersOf(leader).map(friendCounts)
  const sum = (name: 'invested' | 'held' | 'added') => figures.reduce((total, partner) => total + partner[name], 0)
  return { size: figures.length, invested: sum('invested'), held: sum('held'), added: sum('added'), figures }
}

/** The advisors of a studio, for its leader. */
export const area: Area = {
  rest: {
    '/wd/partner/teamLeaderInfo': ({ advisor }) => {
      const studio = studioOf(advisor)
      return ok({
        HEAD_PIC: (cardOf(advisor).fields.HEAD_PIC || avatar(advisor.name)).slice(1),
        USER_CNAME: advisor.name,
        TEAM_NAME: `${advisor.team},${advisor.studio}`,
        MNG_TOTAL: studio.size,
        INVEST_NUM: studio.invested,
        STOCK_NUM: studio.held,
        TEAM_RETENTION_RATE: retentionRate(studio),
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
          const counts = friendCounts(partner)
          return {
            USER_CNAME: partner.name,
            INVEST_NUM: counts.invested,
            STOCK_NUM: counts.held,
            RETENTION_RATE: String(retentionRate(counts)),
          }
        }),
      ),
  },
}
