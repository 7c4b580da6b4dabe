import { NETWORK_BUSYNESS } from '../http/errors'
import { figure, list, optional, record, requestData, requestRecord, text } from './requestData'

const readPayment = record({ combRequestNo: text, applyDate: text, combStatus: text, applySum: figure })
export type HsFixedInvestDetailFixRecord = ReturnType<typeof readPayment>

/** An automatic investment into a portfolio. */
const readFixedInvest = record({
  /** The portfolio's page. */
  groupUrl: text,
  totalPayMoney: figure,
  totalPayCount: figure,
  fixRecord: list(readPayment),
})
export type HsFixedInvestDetail = ReturnType<typeof readFixedInvest>

export async function requestHsFixedInvestDetail(params: {
  scheduledProtocolId: string
  tradeAcco: string
  custUserId: string
}) {
  const path = '/fund/groupFixedInvestment/getFixedInvestDetail'
  const reply = await requestRecord<{ fixRecord?: unknown }>(path, params)
  // A plan without payments has an empty list; no list at all is a failure.
  if (!reply.fixRecord) throw new Error(NETWORK_BUSYNESS)
  return readFixedInvest(reply)
}

const readFundOrder = record({
  fundCode: text,
  fundName: text,
  fundBusinCode: text,
  fundBusinName: text,
  confirmDate: text,
  confirmInfo: text,
  shareAffirmDate: text,
  applyShare: figure,
  applySum: figure,
  fareSx: figure,
  netvalue: figure,
})
export type HsFundOrder = ReturnType<typeof readFundOrder>

/** One payment. */
const readTransaction = record({
  combName: text,
  fundBusinCode: text,
  fundBusinName: text,
  /** The part of the orders that are done, as "2/5". */
  fundBusinResult: text,
  bankName: text,
  bankAccount: text,
  confirmCode: text,
  failReason: text,
  confirmInfo: text,
  predictInfo: text,
  acceptDate: text,
  shareAffirmDate: text,
  /** "1" paid from the wallet, "0" by bank card. */
  buyMethod: text,
  applySum: figure,
  confirmAmount: figure,
  /** The orders for the portfolio's funds. */
  fundList: list(readFundOrder),
})
export type HsTransactionDetail = ReturnType<typeof readTransaction>

/** Null when the server doesn't know the payment. */
export const requestHsTransactionDetail = async (params: { combRequestNo: string; custUserId: string }) =>
  optional(readTransaction)(await requestData('/fund/fundPortfolioQuery/getTransactionDetail', params))
