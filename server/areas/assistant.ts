/*
 * Works out an advisor's to-dos for the day, the search, and the weekly and monthly summaries from
 * the friends, their trades and the reminders. getToDoToday gives the counts, and the page calls
 * give the rows behind them. Both use the same helpers and filters, so a condition changed in just
 * one place makes a count disagree with its list. Between calls this code keeps just the birthday
 * wishes, in a `state()` map.
 */
import dayjs from 'dayjs'
import { type Area, ok, page, refuse } from '../area'
import type { Advisor } from '../data/advisors'
import { day, moment } from '../data/days'
import { dynamicsOf, tradeNames } from '../data/dynamics'
import {
  birthdayFriends,
  failedTrades,
  hasExpiredRiskTest,
  hasNewRiskTest,
  isNewlyConfirmed,
  isNewlyRegistered,
  paysTomorrow,
  showRiskTest,
  unsignedPortfolios,
} from '../data/followUps'
import { services, visits } from '../data/friendActivity'
import { isPrivate } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { avatar } from '../data/pictures'
import { privateFunds } from '../data/products'
import { dice } from '../data/random'
import { readFriend } from '../data/readFriend'
import { remindersOf } from '../data/reminders'
import { state } from '../data/state'
import { monthOf, showSummary, weekOf } from '../data/summaries'

/**
 * The birthday wishes by the id of the friend who got them, at most one for each.
 */
const wishes = state(() => new Map<string, { id: string; text: string }>())

/**
 * Puts failed trades and newly confirmed ones into two lists. `total` is the sum of both, so 2
 * failed and 3 confirmed trades give 5, which getToDoToday shows as its count.
 */
function followUpTrades(advisor: Advisor) {
  const failList = failedTrades(friendsOf(advisor))
  const cuccessList = dynamicsOf(advisor)
    .filter(isNewlyConfirmed)
    .map(({ friend, trade }) => ({
      realname: friend.name,
      busTypeStr: tradeNames[trade.kind],
      fundName: trade.product.name,
      showFee: trade.amount,
      showDate: day(0),
      beituijianUserid: friend.id,
    }))
  return { total: failList.length + cuccessList.length, curDate: day(0), failList, cuccessList }
}

/**
 * The lists are filtered separately, so a friend who met both conditions would stand in both and
 * count twice in `total`.
 */
function riskTests(advisor: Advisor) {
  const friends = friendsOf(advisor)
  const endRiskList = friends.filter(hasExpiredRiskTest).map(showRiskTest)
  const todayRiskList = friends.filter(hasNewRiskTest).map(showRiskTest)
  return { total: endRiskList.length + todayRiskList.length, curDate: day(0), endRiskList, todayRiskList }
}

/**
 * The service rows of friends with at least one trade in a private product, newest first. `some`
 * takes a friend once, however many such trades there are. Times are compared as texts, so they
 * need one format in which a later time is also the greater text.
 */
const privateServices = (advisor: Advisor) =>
  friendsOf(advisor)
    .filter(({ trades }) => trades.some(({ product }) => isPrivate(product)))
    .flatMap((friend) => services(friend).map((row) => ({ ...row, customerName: friend.name, customerId: friend.id })))
    .sort((one, other) => (one.time < other.time ? 1 : -1))

/**
 * Keeps the reminders that belong to a holding, since the rows of getSiMuCunXuPage take the
 * friend, product and share from it.
 */
const privateReminders = (advisor: Advisor) => remindersOf(advisor).filter(({ holding }) => holding)

/** The assistant: its reminders, its search and its summaries. */
export const area: Area = {
  rest: {
    '/wd/MiravoHelperController/getToDoToday': ({ advisor }) => {
      const friends = friendsOf(advisor)
      // The moment seven days ago as a text. It is compared with the `time` of the service rows,
      // so both must have the same format.
      const lastWeek = moment(7)
      // A set of friend ids, not of trades: three trades of one friend today count as 1. The empty
      // list drops trades of other days.
      const today = new Set(
        dynamicsOf(advisor).flatMap(({ friend, trade }) => (trade.daysAgo === 0 ? [friend.id] : [])),
      )
      // Some numbers count friends, others rows. A friend with two unsigned portfolios adds 1 to
      // countTouGuNotSign, but two recent service rows of one friend add 2 to countSiMuBangShou.
      return ok({
        countJiaoYiDongTai: today.size,
        countDingTouKouKuanYuJing: friends.filter(paysTomorrow).length,
        countJiaoYiGenJin: followUpTrades(advisor).total,
        countTouGuNotSign: friends.filter((friend) => unsignedPortfolios(friend).length).length,
        countSiMuBangShou: privateServices(advisor).filter(({ time }) => time >= lastWeek).length,
        countShengRiTiXing: birthdayFriends(friends).length,
        countFengXianCePing: riskTests(advisor).total,
        countZhuCeKeHuZhuanHua: friends.filter(isNewlyRegistered).length,
        countSiMuCunXu: privateReminders(advisor).filter(({ isRead }) => !isRead).length,
        countMarketingClues: friends.filter((friend) => friend.lastLoginDaysAgo === 0 && visits(friend).length).length,
        countNewestToDoToday: 4,
      })
    },
    '/wd/MiravoHelperController/getCustomerAndPrivateProduct': ({ advisor, params: { queryStr = '' } }) => {
      // Every text includes the empty one, so without this line an empty search would find the
      // first ten friends and all private funds.
      if (!queryStr) return ok({ customerList: [], privateProductList: [] })
      return ok({
        customerList: friendsOf(advisor)
          .filter(({ name, phone }) => name.includes(queryStr) || phone.includes(queryStr))
          .slice(0, 10)
          .map(({ id, name, phone }) => ({ userCname: name, loginName: phone, beituijianUserid: id })),
        privateProductList: privateFunds
          .filter(({ name }) => name.includes(queryStr))
          .map(({ code, name, sellingPoint }) => ({ id: code, name, productSpecification: sellingPoint })),
      })
    },

    '/wd/MiravoHelperController/getJiaoYiGenJinPage': ({ advisor }) => ok(followUpTrades(advisor)),
    '/wd/MiravoHelperController/getFengXianCePingPage': ({ advisor }) => ok(riskTests(advisor)),
    '/wd/MiravoHelperController/getZhuCeKeHuZhuanHuaPage': ({ advisor }) =>
      ok({
        curDate: day(0),
        list: friendsOf(advisor)
          .filter(isNewlyRegistered)
          .map(({ id, phone, registeredDaysAgo }) => ({
            phonenum: phone,
            registTimeStr: moment(registeredDaysAgo),
            beituijianUserid: id,
          })),
      }),
    '/wd/MiravoHelperController/getSiMuBangShouPage': (call) => ok(page(call, privateServices(call.advisor))),
    '/wd/MiravoHelperController/getSiMuCunXuPage': (call) => {
      // Cuts out the page before the rows are converted; `total` still counts all reminders with a
      // holding, read or not, while getToDoToday counts the unread ones.
      const { total, rows } = page(call, privateReminders(call.advisor))
      // `redemptionAmount` has the share just for codes that contain REDEEM, CANCEL or CONFIRM;
      // for other reminders it is empty.
      const list = rows.map(({ id, code, title, daysAgo, holding }) => ({
        id,
        bustype: code,
        title,
        pushTimeStr: moment(daysAgo),
        clientName: holding?.friend.name,
        productName: holding?.product.name,
        redemptionAmount: /REDEEM|CANCEL|CONFIRM/.test(code) ? holding?.share : '',
        comment: holding?.comment,
      }))
      return ok({ total, list })
    },
    '/wd/MiravoHelperController/getTouGuNotSignDetails': ({ advisor }) =>
      ok({
        pushTime: moment(0, '08:00:00'),
        clientList: friendsOf(advisor)
          .map((friend) => ({
            userId: friend.id,
            userName: friend.name,
            notSignGroup: unsignedPortfolios(friend).join('、'),
          }))
          .filter(({ notSignGroup }) => notSignGroup),
      }),

    '/wd/MiravoHelperController/getShengRiTiXingPage': ({ advisor }) => {
      // `ifGiveLike` can be 1 only after a wish was sent to the friend; then the dice for this
      // friend's id decide, with a chance of one half.
      const friends = birthdayFriends(friendsOf(advisor)).map(({ id, name }) => ({
        realname: name,
        beituijianUserid: id,
        headPic: avatar(name),
        ifGiveLike: wishes.value.has(id) && dice(`likes ${id}`).happens(0.5) ? 1 : 0,
        birthDateStr: dayjs().format('M月D日'),
      }))
      // The list holds groups, and today's friends form a single one: two friends give [[a, b]].
      // Without birthdays the list itself is empty, instead of holding an empty group.
      return ok({ list: friends.length ? [friends] : [] })
    },
    /** A friend gets only one card. */
    '/wd/MiravoHelperController/doBirthWish': ({ params: { birthUserId = '', wish = '' } }) => {
      const friend = readFriend(birthUserId)
      if (!wish) refuse('请填写祝福语')
      // A repeated wish succeeds as well, but its reply has no id, and the first text stays.
      if (wishes.value.has(friend.id)) return ok({})
      const id = `B${friend.id}`
      wishes.value.set(friend.id, { id, text: wish })
      return ok({ id })
    },

    '/wd/MiravoHelperController/getPartnerBeginWeekAndMonth': ({ advisor }) => {
      // Summaries begin on the day the advisor joined, but no more than 540 days back: 30 days ago
      // stays 30, 800 becomes 540. The first seven characters of the day are its year and month.
      const first = day(Math.min(advisor.joinedDaysAgo, 540))
      return ok({ beginWeekStr: first, beginMonthStr: first.slice(0, 7) })
    },
    /** On the first day of a month it is about the last month, otherwise about the last week. */
    '/wd/MiravoHelperController/getPartnerWeekOrMonthSummary': ({ advisor }) => {
      // On the first, yesterday lies in the month that has just ended. On other days, the day
      // seven days ago lies in the week before this one.
      const isMonthDue = dayjs().date() === 1
      return ok(showSummary(advisor, isMonthDue ? monthOf(day(1)) : weekOf(day(7))))
    },
    '/wd/MiravoHelperController/getPartnerWeekSummary': ({ advisor, params }) =>
      ok(showSummary(advisor, weekOf(readDay(params.weekStartDateStr)))),
    '/wd/MiravoHelperController/getPartnerMonthSummary': ({ advisor, params }) =>
      ok(showSummary(advisor, monthOf(readDay(`${params.monthDateStr}-01`)))),
  },
}

/**
 * Lets through a text of four, two and two digits and refuses others, also a missing one. The
 * month summary adds "-01" before the check, so a missing month arrives as "undefined-01" and is
 * refused too.
 */
const readDay = (text = '') => (/^\d{4}-\d\d-\d\d$/.test(text) ? text : refuse('日期有误'))
