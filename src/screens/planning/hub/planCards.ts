import type { PlanListItem } from '@/core/requests/plans'
import { formatMoney, formatWan } from '@/platform/formatters'

/** The plans towards goals, in the order in which they are shown. */
export const goalKinds = ['education', 'pension', 'freedom'] as const
export type GoalKind = (typeof goalKinds)[number]

/** Plans are thought of in whole 万. */
export const wan = (yuan: number | null) => formatWan(yuan, { fraction: 0 })

/** What a plan amounts to, and on which terms. */
export const describePlan: Record<GoalKind, (plan: PlanListItem) => [desc1: string, desc2?: string]> = {
  education: ({ outEduCost, eduMode }) => [`预计所需教育费用 ${wan(outEduCost)} 万`, `模式： ${eduMode}`],
  pension: ({ outPensionGap, retireAge, inMonthCost }) => [
    `预计养老金缺口 ${wan(outPensionGap)} 万`,
    `${retireAge ?? '- -'}岁退休时期望花销 ${formatMoney(inMonthCost)}元/月`,
  ],
  freedom: ({ targetAmount }) => [`目标 ${wan(targetAmount)} 万`],
}

/** What the regular amount of a plan is called: "每月定投", or "定期投资" where nothing is paid regularly. */
export function frequencyText(code: string): string {
  const frequencies: Record<string, string> = { '1': '每周定投', '2': '每双周定投', '3': '每月定投' }
  return frequencies[code] ?? '定期投资'
}
