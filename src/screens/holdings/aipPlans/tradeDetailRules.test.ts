/*
 * Checks how payments into portfolios of both providers are turned into one common view. The cases
 * start from a sample order and override only the fields they are about, so the expected texts
 * follow from a few visible values. The last test covers the lookup of payment states by the
 * plan's flag.
 */
import type { AipFundOrder, AipTradeDetail } from '@/core/requests/aipPlans'
import type { HsFundOrder, HsTransactionDetail } from '@/core/requests/autoInvest'
import { paymentState } from './aipPlanRules'
import { showOwnTrade, showTrade } from './tradeDetailRules'

/**
 * A purchase that isn't confirmed yet: it has no successShare, so its share figure is shown as
 * "--".
 */
const ownFund = {
  orderCode: '039',
  confirmStatus: '0',
  orderConfirmDate: '2030-05-12',
  tradeAmount: 400,
  tradeShare: '300.5',
  successAmount: '0',
} as AipFundOrder
const own = {
  poName: '甲组合',
  confirmStatus: 'P9',
  ERROR_MESSAGE: '余额不足',
  ERROR_SOLUTION: '',
  bankCardNo: '',
  compositionOrders: [ownFund],
} as unknown as AipTradeDetail

// The sample carries an error message in all three cases. Of these states only P9 has the
// "withdrawn" icon that lets it through, and the unknown X falls back to "- -".
test.each([
  ['P9', '已撤单', 'withdrawn', ['失败原因：余额不足']],
  ['P1', '订单确认中', 'process', []],
  ['X', '- -', 'process', []],
])('a payment in state %s', (confirmStatus, state, icon, failure) =>
  expect(showOwnTrade({ ...own, confirmStatus }, '1')).toMatchObject({ state, icon, failure }),
)

// Code 134 is a sale but has no entry among the names, so its state is the bare status. W06 is in
// neither list of codes, which gives dashes for both figures.
test.each([
  ['a purchase', {}, ['400.00元', '定投申购 | 未确认', '预计2030-05-12确认', '份额(份)', '--']],
  [
    'a sale without a name',
    { orderCode: '134', confirmStatus: '2', successAmount: '600' },
    ['300.5份', '确认成功', '确认日期：2030-05-12', '金额', '600'],
  ],
  ['something withdrawn', { orderCode: 'W06', confirmStatus: '9' }, ['--', '转换到e钱包 | 已撤单', '', '', '--']],
])("a fund's order: %s", (_case, change, expected) => {
  const [order] = showOwnTrade({ ...own, compositionOrders: [{ ...ownFund, ...change }] }, '1').orders
  expect([order?.amount, order?.state, order?.date, ...(order?.details[0] ?? [])]).toEqual(expected)
})

const fund = { fundBusinCode: '24', applyShare: 10, applySum: 20, shareAffirmDate: '2030-05-12' } as HsFundOrder
const order = {
  combName: '乙组合',
  fundBusinCode: '24',
  fundBusinName: '赎回',
  fundBusinResult: '2/4',
  confirmCode: '3',
  failReason: '',
  bankName: '青禾银行',
  bankAccount: '6200990000001234',
  buyMethod: '1',
  fundList: [fund],
} as unknown as HsTransactionDetail

test('a redemption tells when the money comes', () => {
  const trade = showTrade(order, '1')
  // The counts come from the text "2/4", not from the single fund in the list.
  expect(trade.progress).toMatchObject({ done: 2, total: 4 })
  expect(trade.orders[0]?.amount).toBe('10.00份')
  expect(trade.orders[0]?.details.at(-1)).toEqual(['到账时间', '2030-05-12'])
  expect(trade.facts).toContainEqual(['支付渠道', 'Cofferly 青禾银行(尾号1234)'])
})

test('an adjustment under way has no orders yet, and says so', () => {
  // Code 2 is under way too, but only code 3 brings the notice.
  const notice = (confirmCode: string) =>
    showTrade({ ...order, fundBusinCode: '30', fundBusinResult: '', fundList: [], confirmCode }, '1').notice
  expect(notice('3')).toMatch('正在进行调仓')
  expect(notice('2')).toBe('')
})

test('the state of a payment into a single fund is a number, not a text', () => {
  expect([paymentState('fund', 1), paymentState('fund', '1'), paymentState('hsGroup', '5')]).toEqual([
    '定投成功',
    '',
    '确认成功',
  ])
})
