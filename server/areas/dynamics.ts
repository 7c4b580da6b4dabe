import { type Area, type Call, ok, page } from '../area'
import { dynamicsOf, inMonth, showDynamic } from '../data/dynamics'
import { remindersOf } from '../data/reminders'

/** The trades of friends, page by page. With a month, all its trades come at once. */
export function showDynamics(call: Call) {
  const { month } = call.params
  const dynamics = dynamicsOf(call.advisor)
  if (!month) {
    const { total, rows } = page(call, dynamics)
    return ok({ total, rows: rows.map(showDynamic) })
  }
  const rows = dynamics.filter(inMonth(month)).map(showDynamic)
  return ok({ total: rows.length, rows })
}

export const area: Area = {
  rest: {
    '/wd/dynamic/customerDynamicNewList': showDynamics,
    '/wd/MiravoHelperController/getJiaoYiDongTaiPage': showDynamics,
    '/wd/dynamic/unreadStatistics': ({ advisor }) => {
      const unread = remindersOf(advisor).filter(({ isRead }) => !isRead).length
      return ok({ TXZS_UNREAD: unread, KHDT_KQT_UNREAD: 0, KHDT_FUND_UNREAD: 0, TOTAL_UNREAD: unread })
    },
    /** Type 1 marks one reminder, type 2 all of them. */
    '/wd/recommnd/updateState': ({ advisor, params }) => {
      for (const reminder of remindersOf(advisor)) {
        if (params.type === '2' || reminder.id === params.remindId) reminder.isRead = true
      }
      return ok()
    },
  },
}
