/*
 * Passes the signed-in advisor to the functions of the weekly report data and wraps their results
 * as answers. The figures are worked out there; only the header with the advisor's own details is
 * put together here.
 */
import { type Area, ok } from '../area'
import { cardOf } from '../data/cards'
import { day } from '../data/days'
import { avatar } from '../data/pictures'
import {
  customerOperation,
  friendRankings,
  keyword,
  managementScale,
  performanceList,
  reportedWeek,
  weeklySummary,
  weekTrade,
} from '../data/weeklyReport'

/** The report on an advisor's last week. */
export const area: Area = {
  rest: {
    '/wd/prodCapacityReport/queryProdCapacityBanner': ({ advisor }) =>
      ok({ tagWeek: keyword(advisor).tagWeek, newFlag: true }),
    '/wd/prodCapacityReport/queryProdCapacityIndex': ({ advisor }) => {
      // Both are numbers of days back from today, which `day` turns into dates for the answer.
      const { from, until } = reportedWeek()
      // The picture from the advisor's card comes first. `||` rather than `??` makes an empty
      // picture field fall back to the drawn avatar as well.
      return ok({
        shopmngName: advisor.name,
        shopmngHeadPic: cardOf(advisor).fields.HEAD_PIC || avatar(advisor.name),
        shopmngUnitName: advisor.studio,
        shopmngAreaName: advisor.city,
        shopmngTeamName: advisor.team,
        beginTime: day(from),
        endTime: day(until),
      })
    },
    '/wd/prodCapacityReport/weeklySummary': ({ advisor }) => ok(weeklySummary(advisor)),
    '/wd/prodCapacityReport/getCustomerOperation': ({ advisor }) => ok(customerOperation(advisor)),
    '/wd/prodCapacityReport/listOfFriends': ({ advisor }) => ok(friendRankings(advisor)),
    '/wd/prodCapacityReport/queryPerformanceList': ({ advisor, params }) =>
      ok(performanceList(advisor, params.dataDimension)),
    '/wd/prodCapacityReport/queryWeekTrade': ({ advisor }) => ok(weekTrade(advisor)),
    '/wd/prodCapacityReport/queryManagementScaleInfo': ({ advisor }) => ok(managementScale(advisor)),
  },
}
