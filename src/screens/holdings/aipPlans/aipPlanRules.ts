import type { AipPlanItem, AipPlans } from '@/core/requests/aipPlans'
import type { Figure } from '@/platform/money'

const titles: Record<keyof AipPlans, string> = { cashAccount: '现金', financeAccount: '理财', persionAccount: '养老' }

/** The plans by account; accounts without a plan are left out. */
export const generateSection = (plans: AipPlans) =>
  Object.entries(titles)
    .map(([account, title]) => ({ title, data: plans[account as keyof AipPlans] }))
    .filter(({ data }) => data.length > 0)

export function planState({ state }: Pick<AipPlanItem, 'state'>): string {
  if (state === 'N' || state === 'A') return '正常'
  if (state === 'P') return '暂停'
  return ['C', 'T', 'H'].includes(state) ? '终止' : '异常'
}

/** The bank card or wallet that pays for the plan. */
export function channelText({ buyMethod, walletId, bankName, bankNumber }: AipPlanItem): string {
  if (buyMethod === '1') return `Cofferly | ${bankName}（尾号${bankNumber}）`
  return walletId ? `e钱包（${bankName}-尾号${bankNumber}）` : `${bankName}（尾号${bankNumber}）`
}

/** The second provider's text is already a whole phrase. */
export const payDayText = ({ flag, payDay }: AipPlanItem) => (flag === 'hsGroup' || !payDay ? payDay : `${payDay}定投`)

const paymentStates: Record<AipPlanItem['flag'], Record<string, string>> = {
  ymGroup: { P0: '未确认', P1: '确认处理中', P2: '确认成功', P3: '确认失败', P4: '部分成功', P9: '撤单' },
  hsGroup: {
    A: '下单失败',
    '2': '未下单',
    '3': '已下单',
    '4': '已撤单',
    '5': '确认成功',
    '6': '确认失败',
    '8': '部分确认失败',
  },
  fund: { '0': '未确认', '1': '定投成功', '2': '定投失败', '3': '废单', '4': '已撤' },
}

/** The state of a payment. Single funds are only known by numbers: a text such as "1" stands for nothing. */
export function paymentState(flag: AipPlanItem['flag'], code: Figure): string {
  if (flag === 'fund' && typeof code !== 'number') return ''
  return paymentStates[flag][String(code)] ?? ''
}
