/*
 * Turns payments of two providers, whose orders have different fields and codes, into one
 * TradeView that can be drawn without knowing the provider. showOwnTrade and showTrade are the two
 * entries; each picks icon, state and facts from the order and hands the funds inside it to its
 * own helper, which builds a FundOrderView. The functions keep no state and fetch nothing. Texts
 * come from code tables or from the order itself, and a code without an entry gets a fallback
 * instead of an error.
 */
import type { AipFundOrder, AipTradeDetail } from '@/core/requests/aipPlans'
import type { HsFundOrder, HsTransactionDetail } from '@/core/requests/autoInvest'
import { formatTimestamp } from '@/platform/dates'
import { formatMoney, getBankCardTrailNumber, toFixedDecimals, withUnit } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'

/** A payment into a portfolio, in the same form for both providers. */
export type TradeView = {
  name: string
  amount: string
  icon: 'process' | 'success' | 'withdrawn'
  state: string
  /** Finished orders for the portfolio's funds out of all; null without orders. */
  progress: { text: string; done: number; total: number } | null
  /** When the order is expected to be confirmed. */
  prediction?: string
  /** The reason of the failure, and advice if there is some. */
  failure: string[]
  orders: FundOrderView[]
  /** Shown in place of missing orders. */
  notice?: string
  facts: [label: string, value: string][]
}
export type FundOrderView = {
  name: string
  amount: string
  state: string
  date: string
  /** Shown when the order is opened. */
  details: [label: string, value: string][]
}

/** A missing figure and 0 are both shown as "--". */
const orDashes = (value: Figure, text: string) => (readFigure(value) ? text : '--')
/**
 * Gives a list, so that an empty text adds nothing when the result is spread or joined.
 */
const withLabel = (label: string, text: string) => (text ? [label + text] : [])

// Portfolios of the company's own

const CONFIRMING = { state: '订单确认中', icon: 'process' } as const
const orderStates: Partial<Record<string, Pick<TradeView, 'state' | 'icon'>>> = {
  P0: CONFIRMING,
  P1: CONFIRMING,
  P2: { state: '确认成功', icon: 'success' },
  P3: { state: '确认失败', icon: 'withdrawn' },
  P4: { state: '部分确认成功', icon: 'success' },
  P9: { state: '已撤单', icon: 'withdrawn' },
}

export function showOwnTrade(order: AipTradeDetail, orderId: string): TradeView {
  const { icon, state } = orderStates[order.confirmStatus] ?? { state: '- -', icon: 'process' }
  const [done, total] = [order.confirmCompOrderNum ?? 0, order.totalCompOrderNum ?? 0]
  // Message and advice are gathered in every state but passed on only with the "withdrawn" icon,
  // that is for P3 and P9. A P1 order that carries a message shows none.
  const failure = [...withLabel('失败原因：', order.ERROR_MESSAGE), ...withLabel('建议：', order.ERROR_SOLUTION)]
  return {
    name: `${order.poName} | 定投`,
    amount: formatMoney(order.tradeAmount),
    icon,
    state,
    progress: { text: `定投基金(${done}/${total})已完成`, done, total },
    failure: icon === 'withdrawn' ? failure : [],
    orders: order.compositionOrders.map(showOwnFundOrder),
    facts: [
      ['下单时间', formatTimestamp(order.orderCreatedOn, true)],
      ['下单金额', withUnit(formatMoney(order.tradeAmount), '元')],
      ['份额确认时间', order.orderConfirmDate || '--'],
      ['支付渠道', `${order.bankSimpleName}(尾号${getBankCardTrailNumber(order.bankCardNo)})`],
      ['订单号', orderId],
    ],
  }
}

/**
 * Codes whose order is given as an amount here, as shares below. A code in neither list, such as
 * W06 or 029, gets dashes for both figures. A new code needs its place here as well as in
 * orderNames, since the two are looked up separately.
 */
const inAmounts = ['022', '020', '039', 'W04', 'W11']
const inShares = ['024', '036', '134', '135', '142', '144', '145', '150', 'W05']
const orderNames: Record<string, string> = {
  '022': '申购',
  '020': '认购',
  '024': '赎回',
  '036': '转换',
  '039': '定投申购',
  '029': '修改分红方式',
  W04: '购买',
  W05: '赎回到e钱包',
  W06: '转换到e钱包',
  W11: '定投申购',
}
const fundStates: Record<string, string> = {
  '0': '未确认',
  '1': '确认失败',
  '2': '确认成功',
  '3': '部分确认成功',
  '4': '认购成功',
  '9': '已撤单',
}

function showOwnFundOrder(order: AipFundOrder): FundOrderView {
  const { prodName, orderCode, confirmStatus, orderConfirmDate, fee, nav } = order
  const state = fundStates[confirmStatus] ?? ''
  // Built even when orderConfirmDate is missing, but then discarded: the date below needs a known
  // status other than 9 and a date that is present.
  const day = confirmStatus === '0' ? `预计${orderConfirmDate}确认` : `确认日期：${orderConfirmDate}`
  const { amount, result } = orderedAndGot(order)
  return {
    name: prodName,
    amount,
    state: [orderNames[orderCode], state].filter(Boolean).join(' | '),
    date: state && confirmStatus !== '9' && orderConfirmDate ? day : '',
    details: [result, ['手续费(元)', formatMoney(fee)], ['单位净值', nav ? String(nav) : '--']],
  }
}

/** Purchases are ordered in yuan and confirmed in shares, redemptions the other way round. */
function orderedAndGot(order: AipFundOrder): { amount: string; result: [string, string] } {
  const { orderCode, tradeAmount, tradeShare, successShare, successAmount } = order
  if (inAmounts.includes(orderCode)) {
    return {
      amount: orDashes(tradeAmount, `${formatMoney(tradeAmount)}元`),
      result: ['份额(份)', orDashes(successShare, formatMoney(successShare))],
    }
  }
  if (inShares.includes(orderCode)) {
    // Both figures are shown as they arrive: a tradeShare of 300.5 becomes "300.5份", without the
    // two decimals of formatMoney.
    return { amount: orDashes(tradeShare, `${tradeShare}份`), result: ['金额', orDashes(successAmount, successAmount)] }
  }
  return { amount: '--', result: ['', '--'] }
}

// Portfolios of the second provider

const REDEMPTION = '24'
const ADJUSTMENT = '30'

export function showTrade(order: HsTransactionDetail, orderId: string): TradeView {
  const { combName, fundBusinCode, fundBusinName, fundBusinResult, confirmCode, fundList, bankName, buyMethod } = order
  const isUnderWay = confirmCode === '2' || confirmCode === '3'
  // Any code outside this list and the two above ends with the success icon, so a new code for a
  // failure must be added here.
  const hasFailed = ['1', '4', '6'].includes(confirmCode)
  // Splits "2/4" into 2 and 4. An empty result gives one part only, so total takes its default 0.
  const [done = 0, total = 0] = fundBusinResult.split('/').map((count) => readFigure(count) ?? 0)
  const bank = `${bankName}(尾号${getBankCardTrailNumber(order.bankAccount)})`
  const channels: Record<string, string> = { '0': bank, '1': `Cofferly ${bank}` }
  // Without fund orders there is no progress, prediction or failure reason. Only an adjustment
  // with confirmCode 3 then explains the empty list through the notice.
  const hasOrders = fundList.length > 0
  return {
    name: [combName, fundBusinName].filter(Boolean).join(' | '),
    amount: formatMoney(order.confirmAmount),
    icon: isUnderWay ? 'process' : hasFailed ? 'withdrawn' : 'success',
    state: order.confirmInfo,
    progress: hasOrders ? { text: `${fundBusinName}基金(${fundBusinResult})已完成`, done, total } : null,
    prediction: hasOrders ? order.predictInfo : '',
    failure: hasOrders ? withLabel('失败原因：', order.failReason) : [],
    orders: fundList.map((fund) => showFundOrder(fund, order)),
    notice:
      !hasOrders && fundBusinCode === ADJUSTMENT && confirmCode === '3'
        ? '您的组合正在进行调仓，待调仓确认后即可查看调仓金额和基金交易记录'
        : '',
    facts: [
      ['下单时间', order.acceptDate],
      ['下单金额', withUnit(formatMoney(order.applySum), '元')],
      ['份额确认时间', order.shareAffirmDate || '--'],
      ['支付渠道', (bankName && channels[buyMethod]) || ''],
      ['订单号', orderId],
    ],
  }
}

function showFundOrder(fund: HsFundOrder, order: HsTransactionDetail): FundOrderView {
  const { fundName, fundBusinCode, fundBusinName, confirmInfo, shareAffirmDate, applyShare, applySum } = fund
  // Judged by the code of the whole order, so all its funds are shown as under way or settled
  // together.
  const isUnderWay = order.confirmCode === '2' || order.confirmCode === '3'
  // Judged by the fund's own code, not the order's. A redemption with applyShare 10 and applySum
  // 20 shows "10.00份" as its amount and 20.00 in the details; for other codes the two change
  // places.
  const isRedemption = fundBusinCode === REDEMPTION
  const details: FundOrderView['details'] = [
    isRedemption ? ['金额', formatMoney(applySum)] : ['份额(份)', formatMoney(applyShare)],
    ['手续费(元)', formatMoney(fund.fareSx)],
    ['单位净值', toFixedDecimals(fund.netvalue, 4)],
  ]
  // The row appears for every fund of a redemption order, but holds a date only while the order is
  // under way, the fund itself is a redemption and the date is known.
  if (order.fundBusinCode === REDEMPTION) {
    details.push(['到账时间', (isUnderWay && isRedemption && shareAffirmDate) || '--'])
  }
  // While the order is under way confirmDate is used as it comes. Afterwards shareAffirmDate gets
  // its label, and join turns the empty list of a missing date into an empty text.
  return {
    name: fundName,
    amount: isRedemption ? withUnit(formatMoney(applyShare), '份') : withUnit(formatMoney(applySum), '元'),
    state: [fundBusinName, confirmInfo].filter(Boolean).join(' | '),
    date: isUnderWay ? fund.confirmDate : withLabel('确认日期：', shareAffirmDate).join(''),
    details,
  }
}
