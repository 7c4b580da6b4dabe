/*
 * Turns the codes of wallet transfers and e-wallet orders into the texts that users see. Each
 * function works from a single record, and where it tests several conditions the first match wins,
 * so moving a line can change the result.
 */
import type { WalletTradeRecord } from '@/core/requests/cofferly'
import type { WalletOrder } from '@/core/requests/tradeRecords'
import { formatMoney } from '@/platform/formatters'
import { getOrderStatus } from '@/platform/fundCodes'

/**
 * Kind '23' is absent because its title contains a fund's name and is put together in
 * transferTitle.
 */
const transferNames: Record<string, string> = {
  '11': '银行卡转入',
  '12': '赎回资金转入',
  '13': 'Tavric代申购',
  '14': '汇款交易',
  '15': '代申购（公募）',
  '16': '代申购（私募）',
  '17': '转入（大额汇款）',
  '21': '快速取现',
  '22': '普通取现',
}

export function transferTitle(record: WalletTradeRecord): string {
  const kind = record.PURCHASE_REDEMPTION_TYPE
  // Has to come before the checks on the kind: a promotion of kind '11' would otherwise be titled
  // 银行卡转入.
  if (record.isPromotion) return record.GRANT_TYPE
  if (kind === '23') return `申购${record.PURCHASE_REDEMPTION_FUND_NAME}`
  // A kind without a name falls back on the record type: '3' gives the fund's name with 其他, the
  // others an empty title.
  return transferNames[kind] ?? (record.RECORD_TYPE === '3' ? `${record.TRADE_FUND_NAME} | 其他` : '')
}

export function transferAmount({ RECORD_TYPE, CONFIRM_AMOUNT, APPLY_SHARE }: WalletTradeRecord): string {
  // Type '1' alone counts as incoming, so '3' gets a minus just as '2' does. Null becomes '--'
  // without a sign, while zero is formatted like other amounts.
  const [sign, amount] = RECORD_TYPE === '1' ? ['+', CONFIRM_AMOUNT] : ['-', APPLY_SHARE]
  return amount === null ? '--' : sign + formatMoney(amount)
}

export function transferState(record: WalletTradeRecord): { state: string; hasFailed: boolean } {
  const { RECORD_TYPE, CONFIRM_FLAG, RETURN_CODE, PAY_STATUS, PURCHASE_REDEMPTION_TYPE } = record
  if (PURCHASE_REDEMPTION_TYPE === '17' && CONFIRM_FLAG === '10') return { state: '已提交汇款申请', hasFailed: false }
  const state = getOrderStatus(RECORD_TYPE, CONFIRM_FLAG, RETURN_CODE, PAY_STATUS, PURCHASE_REDEMPTION_TYPE)
  // The flag is read from the wording, so it depends on getOrderStatus: 转入失败 and 转出失败 match, 确认失败
  // doesn't.
  return { state, hasFailed: /转[入出]失败/.test(state) }
}

/** The state of an order of the e-wallet. */
export function walletOrderState({ payStatus, confirmStatus, fundOrderCode }: WalletOrder): string {
  // These two payment states settle the result whatever the confirmation says.
  if (payStatus === '3') return '转出失败'
  if (payStatus === '4') return '转出成功'
  if (fundOrderCode === 'W01' && payStatus === '0' && confirmStatus === '0') return '支付处理中'
  // Status '0' with '0' matches neither half, so an order of kind W02 runs on to 订单确认中 at the end.
  if ((payStatus === '1' && confirmStatus === '0') || confirmStatus === '1') return '确认失败'
  if (confirmStatus === '2') return '确认成功'
  return confirmStatus === '9' ? '已撤单' : '订单确认中'
}
