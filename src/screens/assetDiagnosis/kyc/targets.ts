import type { TargetPlan } from '@/core/store/slices/kycAnswers'

/** The server's code of each is its place in the list, counted from 1. */
export const targetTypes = ['买车计划', '买房计划', '心愿目标']
const dueTitles = ['准备购车时间', '准备买房时间', '实现目标时间']
const WISH = '3'
export const INSTALMENTS = '2'

export const targetName = ({ targetType }: TargetPlan) => targetTypes[Number(targetType) - 1] ?? ''
export const dueTitle = ({ targetType }: TargetPlan) => dueTitles[Number(targetType) - 1] ?? ''
export const isWish = ({ targetType }: TargetPlan) => targetType === WISH

/** Only wishes are given a name by the advisor. */
export function withType(plan: TargetPlan, index: number): TargetPlan {
  const targetType = String(index + 1)
  return { ...plan, targetType, targetName: targetType === WISH ? '' : targetTypes[index] }
}

const isGiven = (figure: TargetPlan['budgetMoney']) => figure !== undefined && figure !== null && figure !== ''

/** The page can be saved as soon as one target is complete. */
export const hasFinished = (plans: TargetPlan[]) =>
  plans.some(({ targetType, targetYears, budgetMoney }) => targetType && isGiven(targetYears) && isGiven(budgetMoney))

/** Incomplete targets are sent as well. */
export const sentTargets = (plans: TargetPlan[]) =>
  plans.map((plan) => ({
    id: plan.id ?? '',
    targetType: plan.targetType ?? '',
    targetName: isWish(plan) ? (plan.targetName ?? '') : '',
    targetYears: String(plan.targetYears ?? ''),
    budgetMoney: String(plan.budgetMoney ?? ''),
    payType: plan.payType || '1',
    payStageRate: String(plan.payStageRate ?? ''),
  }))
