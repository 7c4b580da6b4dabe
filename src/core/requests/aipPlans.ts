import type { DateInput } from '@/platform/dates'
import { getBankCardTrailNumber } from '@/platform/formatters'
import type { AdvisoryView } from './customerDetail'
import { asSent, type Fields, figure, list, optional, record, requestData, requestRecord, text } from './requestData'

// A friend's automatic investments. The plans come in three forms: into the company's own portfolios ("ymGroup"), those
// of a second provider ("hsGroup"), and single funds.

export type AipPlanItem = {
  flag: 'ymGroup' | 'hsGroup' | 'fund'
  planId: string
  fundName: string
  fundCode: string
  /** "N" and "A" running, "P" paused, "C", "T" and "H" ended. */
  state: string
  /** Invests more when prices are low. */
  isSmart: boolean
  bankName: string
  /** The end of the card's number. */
  bankNumber: string
  /** As "每月5日". */
  payDay: string
  nextPayDay: string
  amount: number | null
  paidTimes: number | null
  total: number | null
  tradeAcc: string
  /** Set for plans that the e-wallet pays. */
  walletId: string
  /** "1" for plans that Cofferly pays. */
  buyMethod: string
}

const toOwnPortfolioPlan = (row: Fields): AipPlanItem => ({
  flag: 'ymGroup',
  planId: text(row.investPlanId),
  fundName: text(row.poName),
  fundCode: text(row.poCode),
  state: text(row.status),
  isSmart: false,
  bankName: text(row.bankName),
  bankNumber: getBankCardTrailNumber(text(row.bankCardNo)),
  payDay: getPayDateDec(row),
  nextPayDay: text(row.nextTriggerDate),
  amount: figure(row.tradeAmount),
  paidTimes: figure(row.successCount),
  total: figure(row.successAmount),
  tradeAcc: '',
  walletId: text(row.walletId),
  buyMethod: '0',
})

function getPayDateDec({ intervalTimeUnit, interval, ...row }: Fields): string {
  const sendDay = text(row.sendDay)
  if (intervalTimeUnit === '0') return '每日'
  if (intervalTimeUnit === '1' && interval === 1) return `每周周${sendDay}`
  if (intervalTimeUnit === '1' && interval === 2) return `每双周周${sendDay}`
  return intervalTimeUnit === '2' ? `每月${sendDay}日` : ''
}

const toPortfolioPlan = (row: Fields): AipPlanItem => ({
  flag: 'hsGroup',
  planId: text(row.scheduledProtocolId),
  fundName: text(row.combName),
  fundCode: text(row.combCode),
  state: text(row.valuagrState),
  isSmart: false,
  bankName: text(row.bankName),
  bankNumber: getBankCardTrailNumber(text(row.bankAccount)),
  payDay: text(row.fixedTime),
  nextPayDay: text(row.nextPayDay),
  amount: figure(row.applySum),
  paidTimes: figure(row.totalPayCount),
  total: figure(row.totalPayMoney),
  tradeAcc: text(row.tradeAcco),
  walletId: '',
  buyMethod: text(row.buyMethod),
})

const toFundPlan = (row: Fields): AipPlanItem => ({
  flag: 'fund',
  planId: text(row.BUY_PLAN_NO),
  fundName: text(row.FUND_NAME),
  fundCode: text(row.FUND_CODE),
  state: text(row.STATUS),
  isSmart: row.SAVE_PLAN_FLAG === '6',
  bankName: text(row.CHANNEL_NAME),
  bankNumber: text(row.BANK_NO_LAST4),
  payDay: text(row.PERIOD_REMARK),
  nextPayDay: text(row.NEXT_INVEST_DATE),
  amount: figure(row.INVEST_AMOUNT),
  paidTimes: figure(row.INVEST_TIMES),
  total: figure(row.TOTAL_INVEST_AMOUNT),
  tradeAcc: '',
  walletId: '',
  buyMethod: '0',
})

const readAccount = record({
  groupPlanList: list(toOwnPortfolioPlan),
  hsGroupPlanList: list(toPortfolioPlan),
  fundPlanList: list(toFundPlan),
})
const readPlans = (account?: object | null) => Object.values(readAccount(account)).flat()

/** A friend's plans by the account into which they pay. */
const readAipPlans = record({
  cashAccount: readPlans,
  financeAccount: readPlans,
  /** For retirement. */
  persionAccount: readPlans,
})
export type AipPlans = ReturnType<typeof readAipPlans>

export const requestAilPlanList = async (params: {
  planStatus: 'now' | 'his'
  custUserId: string
  TOUGU_CUSTOMER_VIEW?: AdvisoryView
}) => readAipPlans(await requestData('/wd/WdCustomer/queryCustomerInvestPlans', params))

/** The payments into one of the company's own portfolios. */
const readPayments = record({
  /** The portfolio's page. */
  poUrl: text,
  fixInvestList: list(record({ orderTradeDate: text, confirmStatus: text, orderId: text, tradeAmount: figure })),
})

export const requestAipPlanDetailGroup = async (params: { investPlanId: string; custUserId: string }) =>
  readPayments(await requestRecord('/wd/WdCustomer/queryCustomerFixedTradeListDetails', params))

/** A payment into a single fund. */
const readTrade = record({
  INVEST_DATE: text,
  INVEST_AMOUNT: figure,
  /** A code that is a number; the same as a text means nothing. */
  INVEST_STATE: asSent,
})

export async function requestAipTradeList({
  BUY_PLAN_NO,
  custUserId,
  FUND_CODE,
  page = '1',
  rows = '20',
}: {
  BUY_PLAN_NO: string
  custUserId: string
  FUND_CODE: string
  page?: string
  rows?: string
}) {
  const params = { PROTOCOLNO: BUY_PLAN_NO, custUserId, FUND_CODE, page, rows }
  return list(readTrade)(await requestData('/wd/WdCustomer/queryCustomerAIPTradeRecord', params))
}

const readFundOrder = record({
  prodName: text,
  orderCode: text,
  confirmStatus: text,
  orderConfirmDate: text,
  tradeShare: text,
  successAmount: text,
  tradeAmount: figure,
  successShare: figure,
  fee: figure,
  nav: figure,
})
export type AipFundOrder = ReturnType<typeof readFundOrder>

/** One payment into one of the company's own portfolios. */
const readTradeDetail = record({
  poName: text,
  confirmStatus: text,
  ERROR_MESSAGE: text,
  ERROR_SOLUTION: text,
  orderCreatedOn: (sent: DateInput) => sent,
  orderConfirmDate: text,
  bankSimpleName: text,
  bankCardNo: text,
  tradeAmount: figure,
  totalCompOrderNum: figure,
  confirmCompOrderNum: figure,
  /** The orders for the portfolio's funds. */
  compositionOrders: list(readFundOrder),
})
export type AipTradeDetail = ReturnType<typeof readTradeDetail>

/** Null when the server doesn't know the payment. */
export const requestAipTradeDetail = async (params: { custUserId: string; orderId: string }) =>
  optional(readTradeDetail)(await requestData('/wd/WdCustomer/queryCustomerTradeRecordDetail', params))
