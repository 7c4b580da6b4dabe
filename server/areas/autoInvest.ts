/*
 * Answers five calls about the payments of automatic investments, in the differing shapes used for
 * the company's own portfolios and for those of the second provider. A call names a friend and a
 * plan or payment; the record is looked up first and then translated into the field names and
 * state codes of that answer. The state of a payment (ordered, confirmed or failed) decides which
 * figures are filled in. Both detail answers take their fund rows from ordersOf, so amounts, fees
 * and shares follow one calculation. The handlers read data and change none.
 */
import { type Area, type Call, ok, page, refuse } from '../area'
import { day, moment } from '../data/days'
import type { Friend } from '../data/friends'
import { findPayment, findPlan, portfolioPage } from '../data/investPlans'
import { portfolioFunds } from '../data/portfolioFunds'
import { netValue } from '../data/products'
import { readFriend } from '../data/readFriend'
import { type InvestPlan, PAYMENT_TIME, type Payment } from '../data/trades'

const round = (value: number) => Number(value.toFixed(2))
const reason = (state: Payment['state']) => (state === 'failed' ? '银行卡余额不足' : '')

/** The orders of one payment, one for each fund of the portfolio. */
function ordersOf({ product }: InvestPlan, { amount, daysAgo, state }: Payment) {
  // Fee, price and share exist once a payment is confirmed. Before that, and after a failure, the
  // fee and share are 0 and the price is an empty text.
  const isConfirmed = state === 'confirmed'
  return portfolioFunds(product).map(({ fund, part }) => {
    // The fee is 0.15% of the fund's part and is taken off before shares are bought. For a payment
    // of 1000 with a part of 0.4, the fee is 0.6; at a price of 1.25 the share is (400 - 0.6) /
    // 1.25 = 319.52.
    const fee = round(amount * part * 0.0015)
    const price = netValue(fund, daysAgo)
    return {
      fund,
      amount: round(amount * part),
      fee: isConfirmed ? fee : 0,
      price: isConfirmed ? price : '',
      share: isConfirmed ? round((amount * part - fee) / price) : 0,
    }
  })
}
/** Shares are confirmed two days after an order. */
const confirmDay = ({ daysAgo }: Payment) => day(daysAgo - 2)

/**
 * The id is passed separately because each call names it differently: investPlanId, PROTOCOLNO or
 * scheduledProtocolId. An unknown plan is refused, so callers can use the result without a check.
 */
const planOf = ({ params }: Call, id: string | undefined) =>
  findPlan(readFriend(params.custUserId), id) ?? refuse('定投计划不存在')

// Portfolios of the company itself.

const ownStates = { ordered: 'P1', confirmed: 'P2', failed: 'P3' }

function showOwnOrder(friend: Friend, plan: InvestPlan, payment: Payment) {
  const { amount, daysAgo, state } = payment
  const orders = ordersOf(plan, payment)
  // Worked out in every state, because the fund rows below carry it even before confirmation,
  // while the payment itself shows it only when confirmed. A payment made 5 days ago gives day(3);
  // one made today gives day(-2), a date still ahead.
  const confirmedOn = confirmDay(payment)
  return {
    poName: plan.product.name,
    tradeAmount: amount,
    confirmStatus: ownStates[state],
    totalCompOrderNum: orders.length,
    confirmCompOrderNum: state === 'confirmed' ? orders.length : 0,
    ERROR_MESSAGE: reason(state),
    ERROR_SOLUTION: state === 'failed' ? '请提醒好友在下次扣款前留足余额' : '',
    orderCreatedOn: moment(daysAgo, PAYMENT_TIME),
    orderConfirmDate: state === 'confirmed' ? confirmedOn : '',
    bankSimpleName: friend.bank.name,
    bankCardNo: `620099000000${friend.bank.tail}`,
    compositionOrders: orders.map((order) => ({
      prodName: order.fund.name,
      orderCode: '039',
      confirmStatus: { ordered: '0', confirmed: '2', failed: '1' }[state],
      orderConfirmDate: confirmedOn,
      tradeAmount: order.amount,
      tradeShare: '',
      successShare: order.share,
      successAmount: state === 'confirmed' ? order.amount : 0,
      fee: order.fee,
      nav: order.price,
    })),
  }
}

// Portfolios of the second provider.

const states = {
  ordered: { code: '3', text: '已下单' },
  confirmed: { code: '5', text: '确认成功' },
  failed: { code: '6', text: '确认失败' },
}

function showOrder(friend: Friend, plan: InvestPlan, payment: Payment) {
  const { amount, daysAgo, state } = payment
  const [isConfirmed, { code, text }] = [state === 'confirmed', states[state]]
  const orders = ordersOf(plan, payment)
  // Spread into the payment and into each fund row, so both levels carry the same business code
  // and name.
  const kind = { fundBusinCode: '39', fundBusinName: '定投' }
  // Unlike in showOwnOrder, the date stays empty until confirmation, for the payment and for its
  // fund rows alike.
  const shareAffirmDate = isConfirmed ? confirmDay(payment) : ''
  // The funds of a payment share its state, so the result reads as all or none: with three funds
  // "3/3" when confirmed, otherwise "0/3".
  return {
    ...kind,
    combName: plan.product.name,
    applySum: amount,
    confirmAmount: isConfirmed ? amount : 0,
    confirmCode: code,
    confirmInfo: text,
    fundBusinResult: `${isConfirmed ? orders.length : 0}/${orders.length}`,
    predictInfo: state === 'ordered' ? '预计两个交易日内确认份额' : '',
    failReason: reason(state),
    acceptDate: moment(daysAgo, PAYMENT_TIME),
    shareAffirmDate,
    bankName: friend.bank.name,
    bankAccount: `620099000000${friend.bank.tail}`,
    buyMethod: '0',
    fundList: orders.map((order) => ({
      ...kind,
      fundCode: order.fund.code,
      fundName: order.fund.name,
      applySum: order.amount,
      applyShare: order.share,
      confirmDate: state === 'ordered' ? '预计两个交易日内确认' : '',
      confirmInfo: text,
      shareAffirmDate,
      fareSx: order.fee,
      netvalue: order.price,
    })),
  }
}

/** The payments of automatic investments. The plans themselves are part of a friend's details. */
export const area: Area = {
  rest: {
    '/wd/WdCustomer/queryCustomerFixedTradeListDetails': (call) => {
      const plan = planOf(call, call.params.investPlanId)
      // orderId carries the id of the payment, under the same name by which the detail call takes
      // it.
      const fixInvestList = plan.payments.map(({ id, daysAgo, amount, state }) => ({
        orderId: id,
        orderTradeDate: day(daysAgo),
        tradeAmount: amount,
        confirmStatus: ownStates[state],
      }))
      return ok({ poUrl: portfolioPage(plan), fixInvestList })
    },
    '/wd/WdCustomer/queryCustomerTradeRecordDetail': ({ params: { custUserId, orderId } }) => {
      const friend = readFriend(custUserId)
      // An unknown order is refused here, whereas getTransactionDetail answers null.
      const found = findPayment(friend, orderId) ?? refuse('交易不存在')
      return ok(showOwnOrder(friend, found.plan, found.payment))
    },
    '/wd/WdCustomer/queryCustomerAIPTradeRecord': (call) => {
      const { payments } = planOf(call, call.params.PROTOCOLNO)
      // This call numbers the states in its own way. The fund rows of showOwnOrder use '2' for
      // confirmed and '1' for failed, so the tables can't be merged.
      const result = { ordered: 0, confirmed: 1, failed: 2 }
      const show = ({ daysAgo, amount, state }: Payment) => {
        return { INVEST_DATE: day(daysAgo), INVEST_AMOUNT: amount, INVEST_STATE: result[state] }
      }
      // Paging comes before the mapping, so only the rows of the requested page are converted.
      return ok(page(call, payments).rows.map(show))
    },

    '/fund/groupFixedInvestment/getFixedInvestDetail': (call) => {
      const plan = planOf(call, call.params.scheduledProtocolId)
      // The total comes from the plan and not from its payments: 500 a time, paid 6 times, gives
      // 3000.
      return ok({
        groupUrl: portfolioPage(plan),
        totalPayMoney: plan.amount * plan.paidTimes,
        totalPayCount: plan.paidTimes,
        fixRecord: plan.payments.map(({ id, daysAgo, amount, state }) => ({
          combRequestNo: id,
          applyDate: day(daysAgo),
          applySum: amount,
          combStatus: states[state].code,
        })),
      })
    },
    '/fund/fundPortfolioQuery/getTransactionDetail': ({ params: { custUserId, combRequestNo } }) => {
      const friend = readFriend(custUserId)
      const found = findPayment(friend, combRequestNo)
      // A missing payment is a successful answer with null, not a refusal.
      return ok(found ? showOrder(friend, found.plan, found.payment) : null)
    },
  },
}
