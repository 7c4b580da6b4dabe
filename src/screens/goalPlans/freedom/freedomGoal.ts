import type { InvestmentPlanInput } from '@/core/requests/planRecords'
import type { FreedomPlanDetail } from '@/core/requests/wealth'
import { withoutHalfEmoji } from '@/platform/formatters'
import { countTo, isGrowthClear, isTooLittle, LOW_REGULAR_AMOUNT } from '../investment/investmentPlan'

/** A free plan pays an income from one age to another, a target plan a sum at its end. */
export const FinancialType = { Free: '0', Target: '1' } as const
export type FinancialType = (typeof FinancialType)[keyof typeof FinancialType]

export const isFree = (financialType: string) => financialType === FinancialType.Free

/** The goal as its fields hold it. `annualAmount` is the amount a month, in spite of its name. */
export type FreedomGoal = Record<
  'inTargetName' | 'inTargetAmount' | 'currentAge' | 'startingAge' | 'endAge' | 'annualAmount',
  string
>
export const newGoal: FreedomGoal = {
  inTargetName: '',
  inTargetAmount: '',
  currentAge: '',
  startingAge: '',
  endAge: '',
  annualAmount: '',
}

export const readGoal = (plan: FreedomPlanDetail): FreedomGoal => ({
  inTargetName: plan.inTargetName,
  inTargetAmount: String(plan.inTargetAmount || ''),
  currentAge: String(plan.currentAge || ''),
  startingAge: String(plan.startingAge || ''),
  endAge: String(plan.endAge || ''),
  annualAmount: String(plan.annualAmount || ''),
})

export const LONGEST_NAME = 20

/** The limit for names with Latin letters, which are narrow. Others are cut earlier. */
export const nameInput = (text: string) => withoutHalfEmoji(text.slice(0, /[a-z]/i.test(text) ? LONGEST_NAME : 8))

/** A message when the ages aren't in order, or null. Missing ages are ignored. */
export function ageFault({ currentAge, startingAge, endAge }: FreedomGoal): string | null {
  const isAfter = (later: string, earlier: string) => !later || !earlier || Number(later) > Number(earlier)
  if (!isAfter(startingAge, currentAge)) return '开始领取年龄最低必须比当前年龄大1岁'
  return isAfter(endAge, startingAge) ? null : '结束领取年龄最低必须比开始领取年龄大1岁'
}

/** The answers from which the server works out the amount of a free plan; null while one is missing. */
export function drawingOf(goal: FreedomGoal) {
  const { currentAge, startingAge, endAge, annualAmount } = goal
  const isFilled = currentAge && startingAge && endAge && annualAmount
  const isPossible = Number(currentAge) <= 98 && Number(startingAge) <= 99 && Number(endAge) <= 100
  return isFilled && isPossible && !ageFault(goal) ? { currentAge, startingAge, endAge, annualAmount } : null
}

/** The same as `investmentFault`, except that a plan without any money is left to the server. */
export function savingFault(plan: InvestmentPlanInput): string | null {
  if (!plan.inFirstInvestAmount || !plan.inDingTouAmount) return ''
  if (isTooLittle(plan.inDingTouAmount)) return LOW_REGULAR_AMOUNT
  return plan.inDingTouPeriod && isGrowthClear(plan) ? null : ''
}

const LONGEST_TERM = 50

/** The terms to choose from, in years. */
export const termsOf = (financialType: string, { currentAge, endAge }: FreedomGoal) =>
  isFree(financialType)
    ? countTo(currentAge && endAge ? Number(endAge) - Number(currentAge) : 0)
    : countTo(LONGEST_TERM)

export function missingAge({ currentAge, endAge }: FreedomGoal): string {
  if (!currentAge) return '当前年龄不能为空'
  return endAge ? '结束领取年龄必须大于当前年龄' : '结束领取年龄不能为空'
}
