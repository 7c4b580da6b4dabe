import type { DateInput } from '@/platform/dates'
import { getBankCardTrailNumber } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import type { AdvisoryView } from './customerDetail'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

// A friend's automatic investments. The plans come in three forms: into the company's own portfolios ("ymGroup"), those
// of a second provider ("hsGroup"), and single funds.

const planTexts = [
  'planId',
  'fundName',
  'fundCode',
  'bankName',
  'bankNumber',
  'payDay',
  'nextPayDay',
  'tradeAcc',
  'walletId',
  'buyMethod',
] as const

/**
 * `payDay` tells when it is paid, as "每月5日", and `bankNumber` ends the card's number. `walletId` is set for what the
 * e-wallet pays, and `buyMethod` is "1" for what Cofferly pays.
 */
export type AipPlanItem = Texts<(typeof planTexts)[number]> &
  Figures<'amount' | 'paidTimes' | 'total'> & {
    flag: 'ymGroup' | 'hsGroup' | 'fund'
    /** "N" and "A" running, "P" paused, "C", "T" and "H" ended. */
    state: string
    /** Invests more when prices are low. */
    isSmart: boolean
  }

const accounts = ['cashAccount', 'financeAccount', 'persionAccount'] as const
/** By the account that the plans feed: cash, investments, retirement. */
export type AipPlans = Record<(typeof accounts)[number], AipPlanItem[]>

type Row = Record<string, Figure>
type AccountReply = { [list in 'groupPlanList' | 'hsGroupPlanList' | 'fundPlanList']?: Row[] | null }

export async function requestAilPlanList(params: {
  planStatus: 'now' | 'his'
  custUserId: string
  TOUGU_CUSTOMER_VIEW?: AdvisoryView
}): Promise<AipPlans> {
  type PlansReply = { [account in keyof AipPlans]?: AccountReply | null }
  const reply = await requestData<PlansReply>('/wd/WdCustomer/queryCustomerInvestPlans', params)
  return Object.fromEntries(accounts.map((account) => [account, toPlans(reply?.[account] ?? {})])) as AipPlans
}

const toPlans = ({ groupPlanList, hsGroupPlanList, fundPlanList }: AccountReply): AipPlanItem[] => [
  ...(groupPlanList ?? []).map(toOwnPortfolioPlan),
  ...(hsGroupPlanList ?? []).map(toPortfolioPlan),
  ...(fundPlanList ?? []).map(toFundPlan),
]

const text = (value: Figure) => String(value ?? '')

const toOwnPortfolioPlan = (row: Row): AipPlanItem => ({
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
  amount: readFigure(row.tradeAmount),
  paidTimes: readFigure(row.successCount),
  total: readFigure(row.successAmount),
  tradeAcc: '',
  walletId: text(row.walletId),
  buyMethod: '0',
})

function getPayDateDec({ intervalTimeUnit, interval, ...row }: Row): string {
  const sendDay = text(row.sendDay)
  if (intervalTimeUnit === '0') return '每日'
  if (intervalTimeUnit === '1' && interval === 1) return `每周周${sendDay}`
  if (intervalTimeUnit === '1' && interval === 2) return `每双周周${sendDay}`
  return intervalTimeUnit === '2' ? `每月${sendDay}日` : ''
}

const toPortfolioPlan = (row: Row): AipPlanItem => ({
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
  amount: readFigure(row.applySum),
  paidTimes: readFigure(row.totalPayCount),
  total: readFigure(row.totalPayMoney),
  tradeAcc: text(row.tradeAcco),
  walletId: '',
  buyMethod: text(row.buyMethod),
})

const toFundPlan = (row: Row): AipPlanItem => ({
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
  amount: readFigure(row.INVEST_AMOUNT),
  paidTimes: readFigure(row.INVEST_TIMES),
  total: readFigure(row.TOTAL_INVEST_AMOUNT),
  tradeAcc: '',
  walletId: '',
  buyMethod: '0',
})

const paymentTexts = ['orderTradeDate', 'confirmStatus', 'orderId'] as const
/** The payments into one of the company's own portfolios; `poUrl` is the portfolio's page. */
export type AipPlanDetailGroup = Texts<'poUrl'> & {
  fixInvestList: (Texts<(typeof paymentTexts)[number]> & Figures<'tradeAmount'>)[]
}

export async function requestAipPlanDetailGroup(params: {
  investPlanId: string
  custUserId: string
}): Promise<AipPlanDetailGroup> {
  const reply = await requestRecord<{
    poUrl?: string | null
    fixInvestList?: Reply<(typeof paymentTexts)[number] | 'tradeAmount'>[] | null
  }>('/wd/WdCustomer/queryCustomerFixedTradeListDetails', params)
  return {
    poUrl: reply.poUrl ?? '',
    fixInvestList: (reply.fixInvestList ?? []).map((row) => ({
      ...readTexts(row, paymentTexts),
      ...readFigures(row, ['tradeAmount']),
    })),
  }
}

/** A payment into a single fund; its state counts only as a number. */
export type AipTrade = Texts<'INVEST_DATE'> & Figures<'INVEST_AMOUNT'> & { INVEST_STATE: Figure }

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
}): Promise<AipTrade[]> {
  const params = { PROTOCOLNO: BUY_PLAN_NO, custUserId, FUND_CODE, page, rows }
  const trades = await requestData<Reply<keyof AipTrade>[]>('/wd/WdCustomer/queryCustomerAIPTradeRecord', params)
  return (trades ?? []).map((row) => ({
    ...readTexts(row, ['INVEST_DATE']),
    ...readFigures(row, ['INVEST_AMOUNT']),
    INVEST_STATE: row.INVEST_STATE,
  }))
}

const orderTexts = [
  'poName',
  'confirmStatus',
  'ERROR_MESSAGE',
  'ERROR_SOLUTION',
  'orderConfirmDate',
  'bankSimpleName',
  'bankCardNo',
] as const
const orderFigures = ['tradeAmount', 'totalCompOrderNum', 'confirmCompOrderNum'] as const
const fundTexts = ['prodName', 'orderCode', 'confirmStatus', 'orderConfirmDate', 'tradeShare', 'successAmount'] as const
const fundFigures = ['tradeAmount', 'successShare', 'fee', 'nav'] as const

export type AipFundOrder = Texts<(typeof fundTexts)[number]> & Figures<(typeof fundFigures)[number]>
/** One payment into one of the company's own portfolios, with its orders for the portfolio's funds. */
export type AipTradeDetail = Texts<(typeof orderTexts)[number]> &
  Figures<(typeof orderFigures)[number]> & { orderCreatedOn: DateInput; compositionOrders: AipFundOrder[] }

/** Null when the server doesn't know the payment. */
export async function requestAipTradeDetail(params: {
  custUserId: string
  orderId: string
}): Promise<AipTradeDetail | null> {
  const reply = await requestData<
    Reply<(typeof orderTexts)[number] | (typeof orderFigures)[number]> & {
      orderCreatedOn?: DateInput
      compositionOrders?: Reply<keyof AipFundOrder>[] | null
    }
  >('/wd/WdCustomer/queryCustomerTradeRecordDetail', params)
  return (
    reply && {
      ...readTexts(reply, orderTexts),
      ...readFigures(reply, orderFigures),
      orderCreatedOn: reply.orderCreatedOn,
      compositionOrders: (reply.compositionOrders ?? []).map((row) => ({
        ...readTexts(row, fundTexts),
        ...readFigures(row, fundFigures),
      })),
    }
  )
}
