/*
 * Turns the visits behind an advisor's shares into counts, paged lists and a distribution over the
 * day; nothing is stored here. The helpers rely on a visitor having at least one visit, with the
 * newest first: `show` reads the first entry as the latest view, and `firstDay` reads the last
 * one. Dates and times are compared as text, which gives the right order only while their parts
 * keep leading zeros.
 */
import { type Area, ok, page, refuse } from '../area'
import { day } from '../data/days'
import { avatar } from '../data/pictures'
import { dice } from '../data/random'
import { findVisitor, shareTimes, type Visitor, visitorsOf } from '../data/visitors'

const places = ['青禾市', '临江市', '云岭市', '远山市', '']
/**
 * Neighbouring entries form the slots, so eight limits give seven slots. "24:00" is only an upper
 * limit: as text it is greater than "23:59", which keeps the last minutes of the day in the last
 * slot.
 */
const hours = ['00:00', '06:00', '09:00', '12:00', '14:00', '18:00', '21:00', '24:00']

const firstDay = ({ visits }: Visitor) => visits.at(-1)!.time.slice(0, 10)
/** The visitors whose first visit was within the last `days` days. */
const newSince = (visitors: Visitor[], days: number) => visitors.filter((each) => firstDay(each) > day(days)).length
/**
 * Compares whole dates, so somebody who came yesterday but also earlier doesn't count as new.
 */
const newYesterday = (visitors: Visitor[]) => visitors.filter((each) => firstDay(each) === day(1)).length

const show = ({ friend, visits }: Visitor) => ({
  OPEN_ID: friend.id,
  HEAD_PIC_URL: avatar(friend.name),
  NICK_NAME: friend.name,
  VIEW_TIME: visits[0]!.time,
  visitorTime: visits.length,
})

/** The number of visits in each part of the day. */
const slots = (times: string[]) =>
  hours.slice(0, -1).map((from, index) => {
    const to = hours[index + 1]!
    // The lower limit belongs to the slot and the upper one doesn't. A visit at 09:00 therefore
    // counts from 09:00 to 12:00 and not from 06:00 to 09:00, and no visit is counted twice.
    const isInSlot = (time: string) => time.slice(11, 16) >= from && time.slice(11, 16) < to
    return { MIN_TIME: from, MAX_TIME: to, TOTAL_NUM: times.filter(isInSlot).length }
  })

/** Friends who open something that an advisor has shared. */
export const area: Area = {
  rest: {
    '/wd/shopMngClientInfo/queryVisitorData': ({ advisor }) => {
      const visitors = visitorsOf(advisor)
      return ok({
        visitorCount: visitors.length,
        visitorCountYes: newYesterday(visitors),
        visitorCountWeek: newSince(visitors, 7),
        visiortCountMonth: newSince(visitors, 30),
      })
    },
    '/wd/visitor/visitorList': (call) => {
      const visitors = visitorsOf(call.advisor)
      // Only `rows` depends on the requested page. The counts below use the full list, so they
      // stay the same from page to page.
      const { total, rows } = page(call, visitors)
      return ok({
        total,
        rows: rows.map(show),
        TOTAL_COUNT: visitors.length,
        SEVEN_DAY_NEW_COUNT: newSince(visitors, 7),
        YESTODAY_NEW_COUNT: newYesterday(visitors),
      })
    },
    '/wd/visitor/visitorDetail': (call) => {
      // The next lines read `visitor.visits`, so they rely on `refuse` not returning.
      const visitor = findVisitor(call.advisor, call.params.OPEN_ID) ?? refuse('访客不存在')
      // Here the pages divide the visits of one visitor, while `show` still counts all of them.
      const { total, rows } = page(call, visitor.visits)
      const { HEAD_PIC_URL, NICK_NAME, VIEW_TIME, visitorTime } = show(visitor)
      return ok({
        total,
        rows: rows.map(({ type, id, title, time }) => ({
          VIEW_DATE: time.slice(0, 10),
          VIEW_TIME: time.slice(11, 16),
          NEWSPAPER_TYPE: type,
          NEWSPAPER_ID: id,
          NEWSPAPER_TITLE: title,
        })),
        ...{ HEAD_PIC_URL, NICK_NAME, LATEST_VIEW_TIME: VIEW_TIME, VISITOR_TIME: visitorTime },
        LOCATION: dice(`viewer ${visitor.friend.id}`).pick(places),
      })
    },
    '/wd/shopMngClientInfo/queryVisitInfoCount': ({ advisor }) => {
      const counts = new Map<number, number>()
      for (const { type } of visitorsOf(advisor).flatMap(({ visits }) => visits)) {
        counts.set(type, (counts.get(type) ?? 0) + 1)
      }
      // The map keeps the order in which types first turned up, so sorting by number makes the
      // list independent of who came last.
      const types = [...counts].sort(([one], [other]) => one - other)
      return ok({ list: types.map(([type, typeCount]) => ({ NEWSPAPER_TYPE: type, typeCount })) })
    },
    '/wd/WdCustomerVisit/queryVisitPerson': ({ advisor, params }) => {
      // A missing `DAYS`, 0 or text that isn't a number becomes 7.
      const from = day(Number(params.DAYS) || 7)
      const visits = visitorsOf(advisor).flatMap(({ visits }) => visits.map(({ time }) => time))
      // The day `from` itself is left out, because only later dates pass.
      const isRecent = (time: string) => time.slice(0, 10) > from
      return ok({
        visitTotalNum: slots(visits.filter(isRecent)),
        shareTotalNum: slots(shareTimes(advisor).filter(isRecent)),
      })
    },
  },
}
