/*
 * Checks the texts made from wallet transfers and e-wallet orders. The first table lays small
 * changes over one base record and compares title, amount, state and failure flag together; the
 * second feeds status pairs and an order code to walletOrderState.
 */
import type { WalletTradeRecord } from '@/core/requests/cofferly'
import type { WalletOrder } from '@/core/requests/tradeRecords'
import { transferAmount, transferState, transferTitle, walletOrderState } from './walletRules'

/**
 * The two amounts differ on purpose of the check: +1,000.00 shows that CONFIRM_AMOUNT was used,
 * -990.00 that APPLY_SHARE was. The cast allows the remaining fields to be left out.
 */
const transfer = {
  RECORD_TYPE: '1',
  PURCHASE_REDEMPTION_TYPE: '11',
  CONFIRM_FLAG: '07',
  CONFIRM_AMOUNT: 1000,
  APPLY_SHARE: 990,
} as WalletTradeRecord

test.each([
  ['money that came in', {}, ['银行卡转入', '+1,000.00', '转入成功', false]],
  [
    'a purchase that failed',
    { RECORD_TYPE: '2', PURCHASE_REDEMPTION_TYPE: '23', PURCHASE_REDEMPTION_FUND_NAME: '甲基金', RETURN_CODE: '1' },
    ['申购甲基金', '-990.00', '转出失败', true],
  ],
  [
    'a large remittance on its way',
    { PURCHASE_REDEMPTION_TYPE: '17', CONFIRM_FLAG: '10' },
    ['转入（大额汇款）', '+1,000.00', '已提交汇款申请', false],
  ],
  ['an amount that is not known yet', { CONFIRM_AMOUNT: null }, ['银行卡转入', '--', '转入成功', false]],
  ['a present', { isPromotion: true, GRANT_TYPE: '新人红包' }, ['新人红包', '+1,000.00', '转入成功', false]],
  [
    'something else',
    { RECORD_TYPE: '3', PURCHASE_REDEMPTION_TYPE: '99', TRADE_FUND_NAME: '乙基金' },
    ['乙基金 | 其他', '-990.00', '已确认', false],
  ],
])('%s', (_case, change, expected) => {
  // The change is spread last and so wins over the base; an empty change tests the base itself.
  const record = { ...transfer, ...change }
  const { state, hasFailed } = transferState(record)
  expect([transferTitle(record), transferAmount(record), state, hasFailed]).toEqual(expected)
})

// Some rows pin the order of the checks: '3' with '2' is 转出失败, although '0' with '2' is 确认成功.
test.each([
  ['3', '2', 'W01', '转出失败'],
  ['4', '0', 'W01', '转出成功'],
  ['0', '0', 'W01', '支付处理中'],
  ['0', '0', 'W02', '订单确认中'],
  ['1', '0', 'W01', '确认失败'],
  ['0', '2', 'W01', '确认成功'],
  ['0', '9', 'W01', '已撤单'],
])('an order paid %s and confirmed %s of kind %s', (payStatus, confirmStatus, fundOrderCode, expected) =>
  expect(walletOrderState({ payStatus, confirmStatus, fundOrderCode } as WalletOrder)).toBe(expected),
)
