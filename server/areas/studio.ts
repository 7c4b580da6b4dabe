import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import { invested, registeredThisMonth, serviceFees } from '../data/achievements'
import type { Advisor } from '../data/advisors'
import { monthOf, yearOf } from '../data/summaries'

const everything = () => true

/** Each sample advisor leads a studio of their own. */
function studioOf(advisor: Advisor) {
  return {
    teamLeaderUserId: advisor.id,
    fzrName: advisor.name,
    shopmngTeamName: advisor.studio,
    allAmountYear: invested(advisor, yearOf(dayjs()), everything),
    monthAverageFee: serviceFees(advisor, yearOf(dayjs())) / (dayjs().month() + 1),
    activeRateYear: 0.8642,
    allAmountMonth: invested(advisor, monthOf(dayjs()), everything),
    managerNumMonth: registeredThisMonth(advisor) > 0 ? 1 : 0,
    activeRateMonth: 0.75,
  }
}

/** Studios, which are teams of advisors under one leader. */
export const area: Area = {
  rest: {
    '/wd/wdStudio/queryStudioInfo': ({ advisor }) => ok(studioOf(advisor)),
  },
}
