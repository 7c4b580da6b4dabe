/*
 * Invents a friend's trading past: single purchases and redemptions, automatic investments, and
 * short stays of money in a wallet. createPlans works out plans with their payments; createTrades
 * takes such plans, adds trades of products it chooses itself, and returns one numbered list. Days
 * are counted backwards from today, so a larger daysAgo is older. Random choices come either from
 * the dice that the caller hands over or from dice made with a text containing the friend's id.
 */
import { funds, netValue, type Product, portfolios, privateFunds, wallets } from './products'
import { type Dice, dice } from './random'

export type Trade = {
  id: string
  friendId: string
  product: Product
  kind: 'buy' | 'redeem' | 'autoInvest'
  amount: number
  /**
   * The amount divided by that day's net value, to two decimals. For wallets it equals the amount.
   */
  share: number
  daysAgo: number
  /** "HH:mm:ss" */
  time: string
}

/** An automatic investment, paid on a weekday or on a day of the month. */
export type InvestPlan = {
  id: string
  friendId: string
  product: Product
  amount: number
  /** "1" every week, "2" every two weeks, "3" every month. */
  cycle: '1' | '2' | '3'
  signedDaysAgo: number
  /** 0 today. */
  nextPaymentInDays: number
  /** The payments so far, the newest first. */
  payments: Payment[]
  /** The number of payments without failed ones. */
  paidTimes: number
  state: 'running' | 'paused' | 'ended'
}
export type Payment = { id: string; daysAgo: number; amount: number; state: 'ordered' | 'confirmed' | 'failed' }

/** Banks pay at night. */
export const PAYMENT_TIME = '01:30:12'

/**
 * A month counts as 30 days, whatever the calendar says.
 */
const cycleDays = { '1': 7, '2': 14, '3': 30 }
const round = (value: number) => Number(value.toFixed(2))

type Buyer = { id: string; registeredDaysAgo: number; isOfflineOnly: boolean; plans: readonly InvestPlan[] }

/** All trades of a friend since the registration, the newest first. */
export function createTrades({ id: friendId, registeredDaysAgo, isOfflineOnly, plans }: Buyer, dice: Dice): Trade[] {
  const trades: Trade[] = []
  // Returns the rounded share so that the loop below can sum up what a redemption may take out.
  // The id stays empty until all trades are sorted.
  const add = (product: Product, kind: Trade['kind'], daysAgo: number, amount: number) => {
    // Today's trades get an hour from 6 to 8, older ones from 9 to 21. Minutes and seconds start
    // at 10, so only the hour needs padding.
    const hour = daysAgo ? dice.int(9, 21) : dice.int(6, 8)
    const time = `${String(hour).padStart(2, '0')}:${dice.int(10, 59)}:${dice.int(10, 59)}`
    const share = round(amount / netValue(product, daysAgo))
    trades.push({ id: '', friendId, product, kind, amount: round(amount), share, daysAgo, time })
    return share
  }

  for (const product of chooseProducts(isOfflineOnly, dice)) {
    // A purchase is older than neither the registration nor the product: 500 days since the
    // registration and a product aged 90 give 89 at most.
    const latest = Math.min(registeredDaysAgo, product.ageInDays - 1)
    const isPrivate = product.kind === 'private'
    let share = 0
    for (let times = dice.int(1, isPrivate ? 2 : 4); times > 0; times--) {
      const amount = isPrivate ? dice.amount(1_000_000, 5_000_000) : dice.amount(1000, 200_000)
      share += add(product, 'buy', dice.int(0, latest), amount)
    }
    // The smallest daysAgo is the latest purchase. A redemption is drawn from the days after it,
    // so that it can't take out shares that aren't bought yet; a purchase made today leaves no
    // such day.
    const lastBuy = Math.min(...trades.filter((trade) => trade.product === product).map(({ daysAgo }) => daysAgo))
    if (lastBuy > 0 && dice.happens(isPrivate ? 0.1 : 0.35)) {
      const daysAgo = dice.int(0, lastBuy - 1)
      // Either everything is redeemed or 20 to 80 percent. With 1000 shares and 0.4, the amount is
      // 400 times the day's net value, which add turns back into 400 shares.
      const part = dice.happens(0.3) ? 1 : dice.int(2, 8) / 10
      add(product, 'redeem', daysAgo, share * part * netValue(product, daysAgo))
    }
  }
  if (!isOfflineOnly) trades.push(...parkedMoney(friendId, registeredDaysAgo), ...plans.flatMap(planTrades))
  // Trades of the same day are compared by time as text, which works because the hours have two
  // digits.
  trades.sort((one, other) => one.daysAgo - other.daysAgo || (one.time < other.time ? 1 : -1))
  // Numbered only after sorting, with 001 for the oldest: the first of three trades gets 003.
  for (const [index, trade] of trades.entries())
    trade.id = `${friendId}${String(trades.length - index).padStart(3, '0')}`
  return trades
}

const planTrades = ({ friendId, product, payments }: InvestPlan): Trade[] =>
  payments
    .filter(({ state }) => state !== 'failed')
    .map(({ amount, daysAgo }) => {
      const share = round(amount / netValue(product, daysAgo))
      return { id: '', friendId, product, kind: 'autoInvest', amount, share, daysAgo, time: PAYMENT_TIME }
    })

/** Money that was put into a wallet and taken out again completely, within the last half year. */
function parkedMoney(friendId: string, registeredDaysAgo: number): Trade[] {
  const chance = dice(`wallets ${friendId}`)
  const wallet = (product: Product) =>
    Array.from({ length: chance.pick([0, 0, 0, 0, 0, 0, 2, 5]) }, (): Trade[] => {
      const amount = chance.amount(500, 80_000)
      const [out, stay] = [chance.int(16, 120), chance.int(1, 50)]
      // The stay began at most 120 + 50 = 170 days ago. One that would begin before the
      // registration is dropped.
      if (out + stay > registeredDaysAgo) return []
      const trade = { id: '', friendId, product, amount, share: amount }
      return [
        { ...trade, kind: 'buy', daysAgo: out + stay, time: `09:${chance.int(10, 59)}:20` },
        { ...trade, kind: 'redeem', daysAgo: out, time: `20:${chance.int(10, 59)}:20` },
      ]
    }).flat()
  return Object.values(wallets).flatMap(wallet)
}

function chooseProducts(isOfflineOnly: boolean, dice: Dice): Product[] {
  // The set drops repeated picks, so the counts below are upper limits: three draws from the funds
  // may give one product. createTrades relies on meeting each product once when it looks for the
  // last purchase.
  const chosen = new Set<Product>()
  const add = (from: readonly Product[], times: number) => {
    for (; times > 0; times--) chosen.add(dice.pick(from))
  }
  if (isOfflineOnly || dice.happens(0.06)) add(privateFunds, dice.int(1, 2))
  if (isOfflineOnly) return [...chosen]
  add(portfolios, dice.int(0, 2))
  add(funds, dice.int(0, 3))
  if (dice.happens(0.6)) add(funds.filter(({ kind }) => kind === 'money').slice(0, 3), 1)
  return [...chosen]
}

export function createPlans(friendId: string, registeredDaysAgo: number): InvestPlan[] {
  const count = dice(`plans ${friendId}`).pick([0, 0, 0, 1, 1, 2])
  return Array.from({ length: count }, (_, index) => {
    const id = `${friendId}9${index + 1}`
    const plan = dice(`plan ${id}`)
    const product = plan.pick(plan.happens(0.5) ? portfolios : funds)
    const cycle = plan.pick(['1', '2', '3', '3'] as const)
    const signedDaysAgo = plan.int(1, Math.min(registeredDaysAgo, product.ageInDays, 400))
    const sinceLastPayment = signedDaysAgo % cycleDays[cycle]
    const amount = plan.amount(100, 5000)
    // Signed 17 days ago with a weekly cycle: 17 % 7 = 3 days since the last payment, 4 until the
    // next, and two payments so far. Without a remainder the next one is due today and isn't in
    // the list yet.
    const nextPaymentInDays = sinceLastPayment === 0 ? 0 : cycleDays[cycle] - sinceLastPayment
    const times = Math.floor(signedDaysAgo / cycleDays[cycle])
    const results = dice(`payments ${id}`)
    const payments = Array.from({ length: times }, (_, index): Payment => {
      const paymentId = `${id}${String(times - index).padStart(3, '0')}`
      // Counts back from the next payment. In the example above, 7 - 4 = 3 and 14 - 4 = 10 days
      // ago.
      const daysAgo = cycleDays[cycle] * (index + 1) - nextPaymentInDays
      const hasFailed = results.happens(0.03)
      // A payment from yesterday is still ordered, even if the draw says that it failed.
      return { id: paymentId, daysAgo, amount, state: daysAgo < 2 ? 'ordered' : hasFailed ? 'failed' : 'confirmed' }
    })
    return {
      id,
      friendId,
      product,
      amount,
      cycle,
      signedDaysAgo,
      nextPaymentInDays,
      payments,
      paidTimes: payments.filter(({ state }) => state !== 'failed').length,
      state: plan.pick(['running', 'running', 'running', 'running', 'paused', 'ended'] as const),
    }
  })
}
