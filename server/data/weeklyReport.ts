/*
 * Calculates an advisor's weekly report: the keyword on the cover, sales, friends gained and kept,
 * rankings, and the holdings under management. A period is counted in days ago, so `from` is its
 * older end and the larger number, and a day belongs to it if it lies between `until` and `from`,
 * both included. Purchases come from invested, orders and redemptions from dynamicsOf, and past
 * holdings from holdingsOn. Sales that are compared between colleagues go through soldBy, which
 * weighs them differently from the plain totals.
 */
import dayjs from 'dayjs'
import { invested } from './achievements'
import { type Advisor, findAdvisor } from './advisors'
import { type Colleague, colleagues } from './colleagues'
import { day } from './days'
import { dynamicsOf } from './dynamics'
import { hasLeftPrivateFunds, isMoney, isPrivate, isPublic, tradesOf } from './friendFacts'
import { type Friend, friendsOf, type Holding, holdingsOn, stock } from './friends'
import { avatar } from './pictures'
import type { Product } from './products'
import { dice } from './random'
import { monthOf, type Period, weekOf, yearOf } from './summaries'

/** The last complete week, from Monday to Sunday. */
export const reportedWeek = (weeksBefore = 0) => weekOf(dayjs().subtract(1 + weeksBefore, 'week'))

const everything = () => true
const isPublicFund = (product: Product) => isPublic(product) && !isMoney(product)
const round = (value: number, digits = 2) => Number(value.toFixed(digits))
/**
 * A share to four decimals, such as 1 of 3 as 0.3333. It is null when there is nothing to divide
 * by, so that no data can be told from 0.
 */
const ratio = (part: number, whole: number) => (whole ? round(part / whole, 4) : null)

/** The keyword on the report's cover. */
export function keyword(advisor: Advisor) {
  // The order of the tests matters, because each one relies on the earlier ones having failed.
  // After a week with 100,000, a week with 115,000 is growth, 90,000 is level, and 80,000 is a
  // decline because it isn't above the limit. After a week without sales, any purchase counts as
  // growth.
  const [now, before] = [reportedWeek(), reportedWeek(1)].map((week) => invested(advisor, week, everything))
  if (!now) return { tagWeek: '蓄势待发', tagWeekDetail: '本周新增较少，多与好友聊聊近期的市场吧' }
  if (now > before! * 1.1) return { tagWeek: '节节高升', tagWeekDetail: '新增投资规模比上周更进一步' }
  if (now > before! * 0.8) return { tagWeek: '稳扎稳打', tagWeekDetail: '新增投资规模与上周基本持平' }
  return { tagWeek: '厚积薄发', tagWeekDetail: '新增投资规模比上周有所回落，再接再厉' }
}

/** For colleagues who can't sign in there are no single trades, so their sales are estimated. */
export function soldBy({ id }: Colleague | Advisor, period: Period) {
  const advisor = findAdvisor(id)
  if (advisor) return converted(advisor, period)
  const days = period.from - period.until + 1
  // The text contains the last day but not the length. Two periods that end on the same day
  // therefore share one daily amount and differ only in the number of days by which it is
  // multiplied.
  return dice(`sold by ${id} until ${day(period.until)}`).amount(8e3, 6e5) * days
}

/** The sales by which colleagues are compared. Money-market funds count for little. */
const converted = (advisor: Advisor, period: Period) =>
  round(invested(advisor, period, (product) => !isMoney(product)) + invested(advisor, period, isMoney) * 0.1)

export function weeklySummary(advisor: Advisor) {
  const week = reportedWeek()
  // The rank uses the weighted sales, while allAmountWeek below is the full sum. The rate is the
  // part of the other colleagues who sold strictly less: 3 of 4 give 0.75.
  const own = soldBy(advisor, week)
  const others = colleagues().filter(({ id }) => id !== advisor.id)
  // Counts down from the older end, so the list runs from Monday to Sunday.
  const days = Array.from({ length: 7 }, (_, index) => week.from - index)
  return {
    ...keyword(advisor),
    allAmountWeek: invested(advisor, week, everything),
    allAmountWeekRankRate: ratio(others.filter((other) => soldBy(other, week) < own).length, others.length),
    yeJiList: days.map((daysAgo) => ({
      dataDate: day(daysAgo),
      allAmount: invested(advisor, { from: daysAgo, until: daysAgo }, everything),
    })),
  }
}

const holds = (holdings: Holding[], fits: (product: Product) => boolean) =>
  holdings.some(({ product }) => fits(product))

/**
 * The numbers of friends at the end of that day: registered, with a proved identity, with purchases and with holdings.
 */
function countFriends(advisor: Advisor, daysAgo: number) {
  // Registered that day or earlier, since a larger number is further back.
  const registered = friendsOf(advisor).filter(({ registeredDaysAgo }) => registeredDaysAgo >= daysAgo)
  // Any kind of trade up to that day counts, a redemption too.
  const has = (fits: (product: Product) => boolean) => (friend: Friend) =>
    friend.trades.some((trade) => trade.daysAgo >= daysAgo && fits(trade.product))
  const buyers = registered.filter(has(isPublicFund))
  // Holders are picked from the buyers, so their number can't exceed that of the buyers and the
  // retention rate stays at 1 or below.
  const holders = buyers.filter((friend) => holds(holdingsOn(friend, daysAgo), isPublicFund))
  // isVerified has no date, so `verified` tells the present state whatever the day. Only the newer
  // of the two counts is reported.
  return {
    registered: registered.length,
    verified: registered.filter(({ isVerified }) => isVerified).length,
    investors: registered.filter(has(everything)).length,
    buyers: buyers.length,
    holders: holders.length,
  }
}

export function customerOperation(advisor: Advisor) {
  const { from, until } = reportedWeek()
  // The state at the end of the week against the one on the day before it began. If the week runs
  // from 9 to 3 days ago, these are day 3 and day 10.
  const [now, before] = [countFriends(advisor, until), countFriends(advisor, from + 1)]
  const kept = ratio(now.holders, now.buyers)
  const investing = ratio(now.investors, now.registered)
  const orders = dynamicsOf(advisor).filter(({ trade }) => trade.daysAgo <= from && trade.daysAgo >= until)
  // Counts each friend once by object identity: 7 orders from 4 friends give 4.
  const ordering = new Set(orders.map(({ friend }) => friend)).size
  // In the weekly changes a missing rate counts as 0, while the rate itself stays null. Former
  // holders are buyers minus holders: 10 - 7 now and 8 - 6 before make a change of 1.
  return {
    retentionRate: {
      fhuoInStUserAllRate: kept,
      fhuoInStUserAllRateWeekNetInc: round((kept ?? 0) - (ratio(before.holders, before.buyers) ?? 0), 4),
      fhuoStockUserWeekNetInc: now.holders - before.holders,
      fhuoRedeemUserAllWeekNetInc: now.buyers - now.holders - (before.buyers - before.holders),
    },
    friendConversionRate: {
      investUserAllRate: investing,
      investUserAllRateWeekNetInc: round((investing ?? 0) - (ratio(before.investors, before.registered) ?? 0), 4),
      registerUserWeek: now.registered - before.registered,
      newInvestUserWeek: now.investors - before.investors,
      registerUserAll: now.registered,
      certifyUserAll: now.verified,
      investUserAll: now.investors,
      registerUserAllRate: 1,
      certifyUserAllRate: ratio(now.verified, now.registered),
      investUserAllRateByFunnel: investing,
    },
    tradingFriends: {
      xdInvestUserWeek: ordering,
      xdInvestOrderWeek: orders.length,
      investUserWeek: ordering,
      investUserWeekRate: orders.length ? 1 : null,
    },
  }
}

/** The five friends with the largest purchases of the week, and the five with the largest holdings. */
export function friendRankings(advisor: Advisor) {
  const week = reportedWeek()
  const bought = new Map<Friend, number>()
  for (const { friend, trade } of dynamicsOf(advisor)) {
    const isInWeek = trade.daysAgo <= week.from && trade.daysAgo >= week.until
    // Private funds and redemptions don't count as purchases here. The ranking by holdings below
    // has no such filter.
    if (!isInWeek || trade.kind === 'redeem' || isPrivate(trade.product)) continue
    bought.set(friend, (bought.get(friend) ?? 0) + trade.amount)
  }
  const held = friendsOf(advisor).map((friend): [Friend, number] => [friend, stock(friend)])
  // Friends with nothing are left out, so a list may have fewer than five entries. The filter also
  // makes a new array, which keeps the sorting away from the one passed in.
  const best = (amounts: [Friend, number][]) =>
    amounts
      .filter(([, amount]) => amount > 0)
      .sort(([, one], [, other]) => other - one)
      .slice(0, 5)
      .map(([{ name }, amount]) => ({ headImg: avatar(name), familyName: name, userRankAmount: round(amount) }))
  return { jyzbList: best([...bought]), gmzbList: best(held) }
}

type Dimension = { name: (date: dayjs.Dayjs) => string; unit: 'week' | 'month' | 'year'; period: typeof weekOf }
const dimensions: Record<string, Dimension> = {
  '1': { unit: 'week', period: weekOf, name: (date) => date.format('YYYY-MM-DD') },
  '2': { unit: 'month', period: monthOf, name: (date) => date.format('M月') },
  '3': { unit: 'year', period: yearOf, name: (date) => date.format('YYYY') },
}

/** The last five periods, with the advisor's rank in the studio in the latest one. */
export function performanceList(advisor: Advisor, wanted = '') {
  // An unknown or missing choice falls back to weeks.
  const { unit, period, name } = dimensions[wanted] ?? dimensions['1']!
  const sunday = dayjs().subtract(reportedWeek().until, 'day')
  // Each date is counted from the same Sunday, not from its neighbour. Going back a month from the
  // 31st lands on the last day of a shorter month, and a chain of steps would carry that shorter
  // day along.
  const dates = [4, 3, 2, 1, 0].map((count) => sunday.subtract(count, unit))
  const yeJiList = dates.map((date) => ({ dataDate: name(date), allAmount: converted(advisor, period(date)) }))
  return { yeJiList, rankFlag: true, rankMap: rank(advisor, period(sunday)) }
}

/**
 * Finds the advisor's place among the sellers of the same studio, with the neighbours above and
 * below. The advisor must be among colleagues(), otherwise there is no own entry to read.
 */
function rank(advisor: Advisor, period: Period) {
  const sellers = colleagues()
    .filter(({ studio }) => studio === advisor.studio)
    .map((seller) => ({ id: seller.id, name: seller.name, amount: soldBy(seller, period) }))
    .sort((one, other) => other.amount - one.amount)
  const place = sellers.findIndex(({ id }) => id === advisor.id)
  // With sales of 90, 70 and 40 and the advisor at 70, the index is 1: rank 2, the previous one at
  // rank 1 with a gap of 20, the next at rank 3. At either end the neighbour is undefined and its
  // fields become null.
  const [previous, own, next] = [sellers[place - 1], sellers[place]!, sellers[place + 1]]
  return {
    shopmngRank: place + 1,
    allAmount: own.amount,
    previousShopmngName: previous?.name ?? null,
    previousShopmngRank: previous ? place : null,
    previousAllAmount: previous?.amount ?? null,
    previousAllAmountGap: previous ? round(previous.amount - own.amount) : null,
    nextShopmngName: next?.name ?? null,
    nextShopmngRank: next ? place + 2 : null,
    nextAllAmount: next?.amount ?? null,
  }
}

export function weekTrade(advisor: Advisor) {
  const week = reportedWeek()
  // Sums up the week's redemptions of the products that fit, as invested does for purchases.
  const redeemed = (fits: (product: Product) => boolean) =>
    round(
      dynamicsOf(advisor)
        .filter(({ trade }) => trade.kind === 'redeem' && trade.daysAgo <= week.from && trade.daysAgo >= week.until)
        .filter(({ trade }) => fits(trade.product))
        .reduce((sum, { trade }) => sum + trade.amount, 0),
    )
  return {
    allInvestAmountWeek: invested(advisor, week, everything),
    huoInvestAmountWeek: invested(advisor, week, isMoney),
    fhuoInvestAmountWeek: invested(advisor, week, isPublicFund),
    smInvestAmountWeek: invested(advisor, week, isPrivate),
    allRedeemAmountWeek: redeemed(everything),
    huoRedeemAmountWeek: redeemed(isMoney),
    fhuoRedeemAmountWeek: redeemed(isPublicFund),
    smRedeemAmountWeek: redeemed(isPrivate),
  }
}

/**
 * The public holdings from which a friend without private funds counts as a possible buyer of
 * them.
 */
const LARGE = 1_000_000

export function managementScale(advisor: Advisor) {
  const friends = friendsOf(advisor)
  const { from, until } = reportedWeek()
  const total = (list: Friend[], amount: (friend: Friend) => number) =>
    round(list.reduce((sum, friend) => sum + amount(friend), 0))
  const earned = (holdings: Holding[]) =>
    holdings.filter(({ product }) => isPublicFund(product)).reduce((sum, { income }) => sum + income, 0)
  // Kept for each friend, because gains and losses are counted separately below. A friend at
  // exactly 0 is in neither count.
  const earnings = friends.map((friend) => earned(friend.holdings))
  // Friends who have left private funds and took money out of them within the last 45 days. The
  // same 45 days must be used for the amount below, or the count and the sum would no longer
  // match.
  const redeemedLately = friends.filter(
    (friend) => hasLeftPrivateFunds(friend) && tradesOf(friend, { kind: 'out', within: 45, of: isPrivate }).length > 0,
  )
  // This uses isPublic and not isPublicFund, so money-market funds aren't excluded from the
  // threshold.
  const wealthy = friends.filter((friend) => stock(friend, isPublic) >= LARGE && !holds(friend.holdings, isPrivate))
  return {
    allStockAmount: total(friends, (friend) => stock(friend)),
    huoStockAmount: total(friends, (friend) => stock(friend, isMoney)),
    fhuoStockAmount: total(friends, (friend) => stock(friend, isPublicFund)),
    smStockAmount: total(friends, (friend) => stock(friend, isPrivate)),
    fhuoIncomeWeekNetInc: total(
      friends,
      (friend) => earned(holdingsOn(friend, until)) - earned(holdingsOn(friend, from + 1)),
    ),
    fhuoIncome: round(earnings.reduce((sum, amount) => sum + amount, 0)),
    fhuoIncomeUserPositive: earnings.filter((amount) => amount > 0).length,
    fhuoIncomeUserNegative: earnings.filter((amount) => amount < 0).length,
    smClearInvsetUser: redeemedLately.length,
    smClearInvsetAmount: total(redeemedLately, (friend) =>
      tradesOf(friend, { kind: 'out', within: 45, of: isPrivate }).reduce((sum, { amount }) => sum + amount, 0),
    ),
    smPotentialUser: wealthy.length,
    smPotentialAmount: total(wealthy, (friend) => stock(friend, isPublic)),
  }
}
