/*
 * Turns a friend's investment plans into the records that the app shows, in three formats:
 * portfolios, portfolios of the second provider, and funds. plansByAccount first separates ended
 * plans from the others, then sorts them into three accounts, and within each account the product
 * decides the format. The small helpers for dates, cycles and totals are shared, so the formats
 * agree on the values and differ in field names and types. Nothing here changes a plan.
 */
import { daysAgo } from './days'
import { isMoney, isPortfolio } from './friendFacts'
import type { Friend } from './friends'
import type { InvestPlan } from './trades'
import { webPage } from './webPage'

/** Portfolios of a second provider, whose plans and trades have other fields. */
export const isOfSecondProvider = ({ product }: Pick<InvestPlan, 'product'>) =>
  ['HQW', 'PQ', 'QZ'].includes(product.series ?? '')

/**
 * Unit "1" is a week and "2" a month, so cycle "2" is every two weeks.
 */
const cycles = { '1': { unit: '1', count: 1 }, '2': { unit: '1', count: 2 }, '3': { unit: '2', count: 1 } }
const stateCodes = { running: 'N', paused: 'P', ended: 'T' }

/**
 * The minus turns days ago into days ahead: 3 gives the date three days from today.
 */
const paidOn = (plan: InvestPlan) => daysAgo(-plan.nextPaymentInDays)
/** "三" for a weekday, "5" for a day of the month. */
const payDay = (plan: InvestPlan) =>
  plan.cycle === '3' ? String(paidOn(plan).date()) : '日一二三四五六'[paidOn(plan).day()]!
const payDayText = (plan: InvestPlan) =>
  ({ '1': `每周${payDay(plan)}`, '2': `每双周周${payDay(plan)}`, '3': `每月${payDay(plan)}日` })[plan.cycle]
/**
 * Paused and ended plans have no next date and show dashes.
 */
const nextPayment = (plan: InvestPlan) => (plan.state === 'running' ? paidOn(plan).format('YYYY-MM-DD') : '--')
const total = ({ amount, paidTimes }: InvestPlan) => amount * paidTimes

export const findPlan = (friend: Friend, id: string | undefined) => friend.plans.find((plan) => plan.id === id)
/** A payment's number begins with that of its plan. */
export function findPayment(friend: Friend, id = '') {
  // The last three characters number the payment, and what precedes them must be the plan's id.
  const plan = findPlan(friend, id.slice(0, -3))
  const payment = plan?.payments.find((each) => each.id === id)
  // Undefined if either the plan or the payment isn't found.
  return plan && payment && { plan, payment }
}
export const portfolioPage = ({ product }: InvestPlan) =>
  webPage('/group/detail', { code: product.code, title: product.name })

const portfolioPlan = (friend: Friend, plan: InvestPlan) => ({
  poName: plan.product.name,
  poCode: plan.product.code,
  status: stateCodes[plan.state],
  bankName: friend.bank.name,
  bankCardNo: `620099000000${friend.bank.tail}`,
  intervalTimeUnit: cycles[plan.cycle].unit,
  interval: cycles[plan.cycle].count,
  sendDay: payDay(plan),
  tradeAmount: plan.amount,
  nextTriggerDate: nextPayment(plan),
  successCount: plan.paidTimes,
  investPlanId: plan.id,
  successAmount: total(plan),
  walletId: null,
})

/**
 * Amounts are strings here and the pay day is a whole phrase, unlike in portfolioPlan.
 */
const secondProviderPlan = (friend: Friend, plan: InvestPlan) => ({
  combName: plan.product.name,
  combCode: plan.product.code,
  valuagrState: stateCodes[plan.state],
  bankName: friend.bank.name,
  bankAccount: `620099000000${friend.bank.tail}`,
  fixedTime: payDayText(plan),
  applySum: String(plan.amount),
  nextPayDay: nextPayment(plan),
  totalPayCount: plan.paidTimes,
  scheduledProtocolId: plan.id,
  tradeAcco: `T${friend.id}`,
  totalPayMoney: String(total(plan)),
  buyMethod: '0',
})

/**
 * The flag changes only above 2000: an amount of 2000 still gives "5".
 */
const fundPlan = (friend: Friend, plan: InvestPlan) => ({
  FUND_NAME: plan.product.name,
  FUND_CODE: plan.product.code,
  SAVE_PLAN_FLAG: plan.amount > 2000 ? '6' : '5',
  STATUS: stateCodes[plan.state],
  CHANNEL_NAME: friend.bank.name,
  BANK_NO_LAST4: friend.bank.tail,
  PERIOD_REMARK: payDayText(plan),
  INVEST_AMOUNT: plan.amount,
  NEXT_INVEST_DATE: nextPayment(plan),
  INVEST_TIMES: plan.paidTimes,
  BUY_PLAN_NO: plan.id,
  TOTAL_INVEST_AMOUNT: total(plan),
})

/** A friend's plans by account. Ended plans are in the history. */
export function plansByAccount(friend: Friend, isHistory: boolean) {
  // For the history this keeps ended plans, otherwise running and paused ones.
  const plans = friend.plans.filter(({ state }) => (state === 'ended') === isHistory)
  const account = (fits: (plan: InvestPlan) => boolean) => {
    const own = plans.filter(fits)
    const portfolios = own.filter(({ product }) => isPortfolio(product))
    return {
      groupPlanList: portfolios.filter((plan) => !isOfSecondProvider(plan)).map((plan) => portfolioPlan(friend, plan)),
      hsGroupPlanList: portfolios.filter(isOfSecondProvider).map((plan) => secondProviderPlan(friend, plan)),
      fundPlanList: own.filter(({ product }) => !isPortfolio(product)).map((plan) => fundPlan(friend, plan)),
      walletPlanList: [],
    }
  }
  // This series also belongs to the second provider, so pension portfolios appear in
  // hsGroupPlanList.
  const isPension = ({ product }: InvestPlan) => product.series === 'HQW'
  // The finance account takes what neither of the other tests accepts, so a new kind of product
  // lands there and isn't lost.
  return {
    cashAccount: account(({ product }) => isMoney(product)),
    financeAccount: account((plan) => !isMoney(plan.product) && !isPension(plan)),
    persionAccount: account(isPension),
  }
}
