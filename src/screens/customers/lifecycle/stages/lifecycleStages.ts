/*
 * Holds the table of stages and turns an overview into shares, percentages, signed changes and one
 * piece of advice. The table links each stage's name to its fields in the overview, so the
 * functions and the views read counts through it. The advice builds on the shares and takes the
 * first rule that fits.
 */
import type { LifecycleOverview } from '@/core/requests/lifecycle'
import { withPlus } from '@/platform/formatters'

/**
 * The order matters: it sets the columns of the chart, and getOverviewAdvise takes the shares
 * apart by position. "as const" keeps the field names as literal types, so that they can index the
 * overview.
 */
export const lifecycleStages = [
  { name: '新手期', count: 'countXinshouqi', change: 'addNumXinshouqi' },
  { name: '成长期', count: 'countChengzhangqi', change: 'addNumChengzhangqi' },
  { name: '成熟期', count: 'countChengshuqi', change: 'addNumChengshuqi' },
  { name: '沉默期', count: 'countChenmoqi', change: 'addNumChenmoqi' },
  { name: '流失期', count: 'countLiushiqi', change: 'addNumLiushiqi' },
] as const

/** Each stage's share of all friends, 0 to 1; null while there are none. */
export function stageShares(overview: LifecycleOverview): number[] | null {
  // A total of null or 0 gives null, which avoids dividing by zero. A single unknown count is
  // taken as 0.
  const total = overview.countTotalLifecycle
  return total ? lifecycleStages.map(({ count }) => (overview[count] ?? 0) / total) : null
}

/**
 * Multiplies before dividing: 29 * 100 / 200 is exactly 14.5 and rounds to 15, while 29 / 200 *
 * 100 falls just below 14.5 and would give 14.
 */
export function calculatePercent(value: number | null, total: number | null): string {
  return value === null || !total ? '--' : `${Math.round((value * 100) / total)}%`
}

/** The change of a stage with its sign; empty if there is none. */
export const changeText = (change: number | null) => (change ? withPlus(String(change), change) : '')

/** Miravo's advice on the distribution of friends; empty without friends. */
export function getOverviewAdvise(overview: LifecycleOverview | null): string {
  const shares = overview && stageShares(overview)
  if (!shares) return ''
  // The defaults only satisfy the type checker, as there is a share for each of the five stages.
  const [starting = 0, growing = 0, mature = 0, silent = 0, lost = 0] = shares
  // The first match wins, so the narrower rules come first. With 35% new and 20% silent friends
  // this one applies; after the plain check for new friends it would never be reached.
  if (starting > 0.3 && silent > 0.15) return advices.newAndSilent
  if (starting < 0.1 && silent > 0.15) return advices.fewNew
  if (starting > 0.3) return advices.manyNew
  if (growing > 0.3) return advices.growing
  if (mature > 0.3) return advices.mature
  // Silent friends alone need more than 20%; the 15% above counts only together with many or few
  // new ones.
  if (silent > 0.2) return advices.silent
  if (lost > 0.2) return advices.lost
  return advices.healthy
}

/**
 * Declared below the function that uses it, which works because it is read only when that function
 * is called.
 */
const advices = {
  newAndSilent:
    '您的好友群体属于净新增型，要积极培养新手期好友，引导成为成长期好友哦~也要设法唤醒沉默期好友。建议积极转发相关投教内容给该两个群体。',
  fewNew:
    '您正面临好友流失且新增好友不足的风险，Miravo建议您积极开发新好友，回访沉默期好友了解暂停投资的原因，积极维护。',
  manyNew:
    '新客开发小能手，新手期好友占比高，但该群体属于易流失好友，要关注好友体验，跟进服务。建议引导长期投资，建议多分享投教内容。',
  growing:
    '您开始具备忠实好友群体拉~要引导好友坚持定投，积累本金等待市场机会，对于突发事件，要跟好友分析影响，鼓励坚持定投。\nMiravo建议：关注好友动态，培养好友成为成熟期好友。',
  mature:
    '恭喜您拥有一个粘度很高的好友池。成熟期的好友已经具备粘性和形成个人投资习惯，把握机会做深度挖掘和交叉销售。\nMiravo建议：如果好友风格过于集中，可以建议好友适当分散。',
  silent:
    '敲黑板了，您的好友可能要跑了，要了解好友全额赎回的原因是什么？重塑好友投资信心，挽回好友，积极开发新好友弥补老好友的流失。',
  lost: '很遗憾，您的好友流失了，Miravo建议您要尝试唤醒沉默期好友，积极开发新好友，继续维护。',
  healthy:
    '您目前好友分布比较健康，Miravo建议您持续地开发新好友并且关注老好友的成长情况，好友的良性增长是优秀理财师必备的技能。',
}
