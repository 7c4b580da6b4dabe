import type { Figure } from '@/platform/money'
import { requestData } from './requestData'

type Text = string | null

/** An automatic investment into a portfolio. */
export type HsFixedInvestDetail = {
  /** The portfolio's page. */
  groupUrl?: Text
  totalPayMoney?: Figure
  totalPayCount?: Figure
  fixRecord?: HsFixedInvestDetailFixRecord[] | null
}
export type HsFixedInvestDetailFixRecord = {
  combRequestNo: string
  applyDate?: Text
  applySum?: Figure
  combStatus?: Text
}

/** One payment of it, with the orders for the portfolio's funds. */
export type HsTransactionDetail = {
  combName?: Text
  fundBusinCode?: Text
  fundBusinName?: Text
  applySum?: Figure
  /** How many of the orders are done, as "2/5". */
  fundBusinResult?: Text
  fundList?: HsFundOrder[] | null
  bankName?: Text
  bankAccount?: Text
  confirmCode?: Text
  failReason?: Text
  confirmAmount?: Figure
  confirmInfo?: Text
  predictInfo?: Text
  acceptDate?: Text
  shareAffirmDate?: Text
  /** "1" paid from the wallet, "0" by bank card. */
  buyMethod?: Figure
}
export type HsFundOrder = {
  fundCode?: Text
  fundName?: Text
  fundBusinCode?: Text
  fundBusinName?: Text
  applyShare?: Figure
  applySum?: Figure
  confirmDate?: Text
  confirmInfo?: Text
  shareAffirmDate?: Text
  fareSx?: Figure
  netvalue?: Figure
}

export const requestHsFixedInvestDetail = (params: {
  scheduledProtocolId: string
  tradeAcco: string
  custUserId: string
}) => requestData<HsFixedInvestDetail>('/fund/groupFixedInvestment/getFixedInvestDetail', params)

export const requestHsTransactionDetail = (params: { combRequestNo: string; custUserId: string }) =>
  requestData<HsTransactionDetail>('/fund/fundPortfolioQuery/getTransactionDetail', params)
