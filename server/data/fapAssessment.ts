import dayjs from 'dayjs'
import { registeredThisMonth, stockOf } from './achievements'
import type { Advisor } from './advisors'
import { day, daysAgo, moment } from './days'
import { isMoney, isPrivate } from './friendFacts'
import { type Friend, friendsOf, stock } from './friends'
import { friendCounts, retentionRate } from './partners'
import { type Purchase, purchaseMonths, total } from './purchases'
import { lastDayOfQuarter, monthsOfQuarter, stateOf } from './quarters'

const round = (value: number) => Number(value.toFixed(2))

/** The trading volume by which advisors are assessed. Money-market funds don't count. */
const traded = (purchases: readonly Purchase[]) =>
  round(purchases.reduce((sum, { product, amount }) => sum + (isMoney(product) ? 0 : amount), 0))

export const tradedByMonth = (advisor: Advisor) =>
  purchaseMonths(advisor).map(({ month, amounts }) => ({
    month,
    amount: total([amounts], (product) => !isMoney(product)),
  }))
const tradedSince = (advisor: Advisor, months: number) =>
  round(
    tradedByMonth(advisor)
      .slice(0, months)
      .reduce((sum, { amount }) => sum + amount, 0),
  )

/** The quarterly trading volumes with which an advisor keeps the level or reaches the next one, in yuan. */
const KEEP = 3_000_000
const RISE = 10_000_000

export function showAssessment(advisor: Advisor) {
  const amount = tradedSince(advisor, monthsOfQuarter())
  const end = lastDayOfQuarter()
  return {
    FAP_USER_NAME: advisor.name,
    FAP_LEVEL: 'FAP3',
    FAP_STATE: '考核中',
    MODIFY_TYPE: amount >= RISE ? '晋升' : '考核中',
    LEVEL_KEEP: stateOf(amount, KEEP, RISE),
    CHECK_END_DATE: end.format('YYYY-MM-DD'),
    CHECK_END_DAYS: end.diff(daysAgo(0), 'day'),
    CURRENT_MONTH: dayjs().month() + 1,
    USER_NEW: registeredThisMonth(advisor),
    ACC_INVEST_CLIENT_NUM: friendsOf(advisor).length,
    CHECK_INVEST_AMOUNT: amount,
    PAUM_SEASON: stockOf(advisor, () => true),
    LEVEL_UP_NEED: Math.max(0, RISE - amount),
    STANDARD_AMOUNT_M: round(amount / monthsOfQuarter()),
    STANDARD_AMOUNT_Y: tradedSince(advisor, dayjs().month() + 1),
    RETENTION_RATE: retentionRate(friendCounts(advisor)),
    INDUCATION_TIME: day(advisor.joinedDaysAgo),
    NEXT_ASSESSMENT_TIME: end.add(1, 'day').format('YYYY-MM-DD'),
  }
}

/** The assessment that each advisor passes at the start. */
export function showFirstAssessment(advisor: Advisor) {
  const counts = friendCounts(advisor)
  return {
    checkStatus: advisor.isAssessed ? '0' : '1',
    checkEndedTime: lastDayOfQuarter().format('YYYY-MM-DD HH:mm:ss'),
    poInvestCustomerCount: counts.invested,
    cunliangCustomerCount: counts.held,
    lcRate: retentionRate(counts),
    activationCount: 1,
    activationDate: moment(advisor.joinedDaysAgo),
  }
}

/** The friends who traded in a month ("2030.05"), and those who didn't. */
export function showFriendsIn(advisor: Advisor, month = '') {
  const wanted = month.replace('.', '-')
  const purchases = purchaseMonths(advisor).find((each) => each.month === wanted)?.purchases ?? []
  const byFriend = new Map<Friend | null, Purchase[]>()
  for (const purchase of purchases) byFriend.set(purchase.friend, [...(byFriend.get(purchase.friend) ?? []), purchase])

  const trading = [...byFriend].map(([friend, own]) => ({
    userName: friend?.name,
    fhuoAmountMonthZb: traded(own.filter(({ product }) => !isPrivate(product))),
    smStamountMonth: traded(own.filter(({ product }) => isPrivate(product))),
    allAmountMonth: traded(own),
  }))
  const idle = friendsOf(advisor)
    .filter((friend) => !byFriend.has(friend))
    .map((friend) => {
      const latest = friend.trades.find(({ kind }) => kind !== 'redeem')
      return {
        userName: friend.name,
        totalAmount: stock(friend),
        latestInvestDateStr: latest ? day(latest.daysAgo) : '',
      }
    })
  return {
    customerTradingList: trading.sort((one, other) => other.allAmountMonth - one.allAmountMonth),
    customerNotTradingList: idle.sort((one, other) => other.totalAmount - one.totalAmount),
  }
}
