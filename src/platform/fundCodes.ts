/** A code of the fund trading system. This file has the texts for them. */
type Code = string | null | undefined

const applyStatuses: Record<string, string> = {
  '00': '待复核',
  '01': '待勾兑',
  '02': '待报',
  '04': '废单',
  '05': '已撤',
  '06': '已报',
  '07': '已确认',
  '08': '已结束',
}

const businesses: Record<string, string> = {
  '01': '基金账户开户',
  '02': '基金账户销户',
  '03': '账户信息修改',
  '04': '基金账户冻结',
  '05': '基金账户解冻',
  '06': '基金账户挂失',
  '07': '基金账户解挂失',
  '08': '基金账户登记',
  '09': '交易账户销户',
  14: '账户资料核对',
  20: '认购',
  22: '申购',
  24: '赎回',
  25: '预约赎回',
  26: '转托管',
  27: '转托管转入',
  28: '转托管转出',
  29: '设置分红方式',
  30: '认购结果',
  31: '基金份额冻结',
  32: '基金份额解冻',
  33: '非交易过户',
  34: '非交易过户入',
  35: '非交易过户出',
  36: '基金转换',
  37: '基金转换入',
  38: '基金转换出',
  39: '定期定额申购',
  42: '强行赎回',
  43: '分红',
  44: '强行调增',
  45: '强行调减',
  49: '基金募集失败',
  50: '基金清盘',
  51: '批量开户',
  53: '撤预约单',
  58: '变更交易账户',
  59: '定投协议开通',
  60: '定投协议撤销',
  61: '定期协议变更',
  63: '定期定额赎回',
  69: '定赎/定转开通',
  70: '定赎/定转撤销',
  71: '定期赎回变更',
  80: '确权',
  91: 'ETF一次申购',
  92: 'ETF二次申购',
  93: 'ETF一次赎回',
  94: 'ETF二次赎回',
  95: '赎回支付',
  96: '销交易账户',
  98: 'T+0快速赎回',
  99: 'Cofferly支付',
  100: '赎回至Cofferly',
  A1: '好友联合开户',
  A2: '好友销户',
  A3: '增加银行卡',
  A4: '好友冻结',
  A5: '好友解冻',
  A6: '好友密码修改',
  A7: '好友更换银行卡',
  A8: '好友银行卡资料修改',
  A9: '经办人资料维护',
  B1: '好友资料修改',
  B2: '好友密码重置',
  B4: '好友挂失',
  B5: '好友解挂',
  B6: '注销银行卡',
  B8: '好友解锁',
  B9: '好友实时资料修改',
  C2: '份额增调',
  C3: '份额调减',
  C4: '银行卡身份证转换',
  C5: '银行卡签约',
  C6: '银行卡解约',
  G1: '定时定额暂停',
  G2: '定时定额恢复',
  G3: '定时赎回暂停',
  G4: '定时赎回恢复',
}

const riskLevels: Record<string, string> = { 1: '低风险', 2: '中低风险', 3: '中风险', 4: '中高风险', 5: '高风险' }

const fundTypes: Record<string, string> = {
  1: '股票型',
  2: '混合型',
  3: '债券型',
  4: '货币型',
  5: '理财型',
  6: '指数型',
  7: '资管型',
  8: 'QDII',
  9: 'FOF',
  10: 'FOF',
}

export function convertApplyStatus(code: Code): string {
  return applyStatuses[code ?? ''] ?? ''
}

export function convertBusinessCode(code: Code): string {
  return businesses[code ?? ''] ?? '未知'
}

/** Accepts 3, "3" and "03" for the same level. */
export function getFundRiskLevelTyp(level: number | Code): string {
  return riskLevels[String(level ?? '').replace(/^0(?=\d$)/, '')] ?? '未知风险'
}

/** Codes are always texts: the number 1 is unknown. */
export function getFundTypeDesc(code: number | Code): string {
  return (typeof code === 'string' && fundTypes[code]) || '未知'
}

const IN = '1'
const OUT = '2'

/** The state of a transfer into or out of the wallet. */
export function getOrderStatus(
  recordType?: Code,
  confirmFlag?: Code,
  returnCode?: Code,
  payStatus?: Code,
  purchaseRedemptionType?: Code,
): string {
  const isConfirmed = confirmFlag === '07' || confirmFlag === '08'
  if (isConfirmed && (recordType === IN || recordType === OUT)) {
    const isClean = !returnCode || returnCode === '0000'
    return `${recordType === IN ? '转入' : '转出'}${isClean ? '成功' : '失败'}`
  }
  if (recordType === IN && confirmFlag === '02' && !['01', '02', '07'].includes(payStatus ?? '')) return '转入失败'
  switch (confirmFlag) {
    case '00':
    case '01':
    case '02':
      return '在途'
    case '04':
      return ['21', '22', '23'].includes(purchaseRedemptionType ?? '') ? '转出失败' : '转入失败'
    case '05':
      return '已撤销'
    case '06':
      return '未确认'
    case '07':
    case '08':
      return '已确认'
    case '10':
      return '支付处理中'
    default:
      return '未知'
  }
}
