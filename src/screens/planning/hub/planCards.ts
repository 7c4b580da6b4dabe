import type { PlanListItem } from '@/core/requests/plans'
import { formatMoney, formatWan } from '@/platform/formatters'

/** The kinds of plan other than security, in the order in which they are shown. */
export const goalKinds = ['education', 'pension', 'freedom'] as const
export type GoalKind = (typeof goalKinds)[number]

/** Cards show amounts in whole 万. */
export const wan = (yuan: number | null) => formatWan(yuan, { fraction: 0 })

/** The lines below a plan's name. */
export const describePlan: Record<GoalKind, (plan: PlanListItem) => [desc1: string, desc2?: string]> = {
  education: ({ outEduCost, eduMode }) => [`预计所需教育费用 ${wan(outEduCost)} 万`, `模式： ${eduMode}`],
  pension: ({ outPensionGap, retireAge, inMonthCost }) => [
    `预计养老金缺口 ${wan(outPensionGap)} 万`,
    `${retireAge ?? '- -'}岁退休时期望花销 ${formatMoney(inMonthCost)}元/月`,
  ],
  freedom: ({ targetAmount }) => [`目标 ${wan(targetAmount)} 万`],
}

/** The label of the regular amount, such as "每月定投", or "定期投资" when there is none. */
export function frequencyText(code: string): string {
  const frequencies: Record<string, string> = { '1': '每周定投', '2': '每双周定投', '3': '每月定投' }
  return frequencies[code] ?? '定期投资'
}
