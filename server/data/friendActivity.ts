/*
 * Produces a friend's visits, weekly activity, service reminders and sign-ins on request and
 * stores none of them. The reminders follow from the friend's trades, while the other lists draw
 * from dice keyed by the list and the friend's id. Dates are counted in days before today, so the
 * lists move along with the calendar.
 */
import { day, moment, now } from './days'
import { isPrivate } from './friendFacts'
import type { Friend } from './friends'
import { articles, morningPapers, weekPapers } from './papers'
import { dice } from './random'

/** The shared material that the friend has opened, the latest first. */
export function visits(friend: Friend) {
  if (friend.isOfflineOnly) return []
  const chance = dice(`visits ${friend.id}`)
  const materials = [
    { kind: 1, papers: morningPapers() },
    { kind: 2, papers: weekPapers() },
    { kind: 3, papers: articles() },
    { kind: 4, papers: [{ id: friend.advisorId, title: '个人名片' }] },
    { kind: 5, papers: morningPapers() },
    { kind: 6, papers: articles() },
  ]
  // Visits start on the day of the last sign-in and go back by 0 to 2 days each, so none is later
  // than that day and several may share one.
  let daysAgo = friend.lastLoginDaysAgo
  const opened = Array.from({ length: chance.int(0, 36) }, () => {
    const { kind, papers } = chance.pick(materials)
    const { id, title } = chance.pick<{ id: string; title: string }>(papers)
    // Hours are padded and minutes start at 10, so the times have equal length and sort correctly
    // as text.
    const time = `${String(chance.int(7, 22)).padStart(2, '0')}:${chance.int(10, 59)}`
    const visit = { VIEW_DATE: day(daysAgo), VIEW_TIME: time, NEWSPAPER_TYPE: kind, TITLE: title, NEWSPAPER_ID: id }
    daysAgo += chance.int(0, 2)
    return visit
  })
  const timeOf = ({ VIEW_DATE, VIEW_TIME }: (typeof opened)[number]) => `${VIEW_DATE} ${VIEW_TIME}`
  const latest = now()
  // A visit drawn for this evening is dropped in the morning, so the list can be shorter than the
  // number drawn.
  return opened
    .filter((visit) => timeOf(visit) <= latest)
    .sort((one, other) => timeOf(other).localeCompare(timeOf(one)))
}

/** The friend's activity in the app within the last seven days. */
export function behavior(friend: Friend) {
  const chance = dice(`behavior ${friend.id}`)
  // An empty list is among the choices, so even a friend with holdings can show no activity of
  // some kind.
  const count = (most: number) =>
    chance
      .pick([[], friend.holdings, friend.holdings])
      .slice(0, 3)
      .map(({ product }) => ({ productName: product.name, viewCounts: chance.int(1, most) }))
  return {
    viewNum: count(20),
    purchaseNum: count(5),
    investNum: count(4),
    redeemNum: count(3),
    latelyComment: articles()
      .filter(() => chance.happens(0.15))
      .map(({ title }) => ({
        comment: chance.pick(['写得很清楚，受教了', '正想了解这个', '有没有更具体的例子？', '已经开始定投了']),
        title,
        commentTime: moment(chance.int(0, 6), '20:15:00'),
      })),
  }
}

/** The advisor's reminders about the friend's private funds. */
export function services(friend: Friend) {
  // Each private trade gives its own record and one for every full 90 days since: a trade 200 days
  // ago adds reports 110 and 20 days ago.
  const records = friend.trades
    .filter(({ product }) => isPrivate(product))
    .flatMap(({ product, kind, amount, daysAgo }) => [
      {
        time: moment(daysAgo),
        title: `${product.name}${kind === 'redeem' ? '赎回到账' : '认购确认'}`,
        moneyOption: kind === 'redeem' ? '到账金额' : '认购金额',
        money: `${Number((amount / 10_000).toFixed(2))}万元`,
        remarkOption: '',
        remark: '',
      },
      ...Array.from({ length: Math.floor(daysAgo / 90) }, (_, quarter) => ({
        time: moment(daysAgo - 90 * (quarter + 1)),
        title: `${product.name}季度报告已发布`,
        moneyOption: '',
        money: '',
        remarkOption: '备注',
        remark: '请与好友一同回顾产品运作情况。',
      })),
    ])
  return records.sort((one, other) => (one.time < other.time ? 1 : -1))
}

/** The latest ten sign-ins. */
export function logins(friend: Friend) {
  const chance = dice(`logins ${friend.id}`)
  let daysAgo = friend.lastLoginDaysAgo
  return Array.from({ length: friend.isOfflineOnly ? 0 : Math.min(10, friend.registeredDaysAgo) }, () => {
    const time = `${String(chance.int(7, 22)).padStart(2, '0')}:${chance.int(10, 59)}:${chance.int(10, 59)}`
    const login = { LOGIN_FROM: chance.pick(['KQT_MOBLIE', 'KQT_MOBLIE', 'WECHAT']), LOGIN_TIME: moment(daysAgo, time) }
    // At least one day lies between sign-ins, so the list is already in order, the newest first.
    daysAgo += chance.int(1, 6)
    return login
  })
}
