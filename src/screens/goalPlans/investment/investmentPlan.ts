import type { InvestmentPlanInput, StoredInvestment } from '@/core/requests/planRecords'
import { numCount } from '@/platform/money'

/** The server's codes for the frequency of a regular investment. Plans without one are a single investment. */
export const AipCode = { Week: '1', TwoWeek: '2', Month: '3', Once: '4' } as const
export const frequencies: string[] = [AipCode.Week, AipCode.TwoWeek, AipCode.Month]

const investOptionNames: Record<string, string> = {
  [AipCode.Week]: '每周定投',
  [AipCode.TwoWeek]: '每双周定投',
  [AipCode.Month]: '每月定投',
}
export const getInvestOptionName = (code: string) => investOptionNames[code] ?? '一次性投资'

/** The first values of the fields. They hold a growth by ratio in percent. */
export const newInvestment: InvestmentPlanInput = {
  inFirstInvestAmount: '',
  inDingTouAmount: '',
  inDingTouTimes: AipCode.Month,
  inDingTouPeriod: '',
  isIncrease: '0',
  increaseType: '0',
  increase: '',
  intervalTime: '',
  increaseTarget: '',
}

/** A stored investment as fields hold it. */
export function readInvestment(plan: StoredInvestment, term: number | null): InvestmentPlanInput {
  const whole = (figure: number | null) => (figure && figure > 0 ? String(Math.round(figure)) : '')
  const increaseType = plan.increaseType || '0'
  return {
    inFirstInvestAmount: String(plan.inFirstInvestAmount ?? ''),
    inDingTouAmount: String(plan.inDingTouAmount ?? ''),
    inDingTouTimes: plan.inDingTouTimes || AipCode.Month,
    inDingTouPeriod: whole(term),
    isIncrease: plan.isIncrease || '0',
    increaseType,
    increase: whole(increaseType === '0' ? numCount(plan.increase, 100, '*') : plan.increase),
    intervalTime: whole(plan.intervalTime),
    increaseTarget: whole(plan.increaseTarget && Math.floor(plan.increaseTarget)),
  }
}

/** The investment as the server takes it. Without regular payments nothing grows. */
export function sentInvestment(plan: InvestmentPlanInput): InvestmentPlanInput {
  return {
    ...plan,
    ...(isNothing(plan.inDingTouAmount) && { inDingTouTimes: AipCode.Once, isIncrease: '0' }),
    increase: plan.increaseType === '0' ? percentToFraction(plan.increase) : plan.increase,
  }
}

export const percentToFraction = (percent: string) => String(numCount(percent || 0, 100, '/'))

/** True for a typed 0, false for an empty field. */
export const isNothing = (amount: string) => amount !== '' && Number(amount) === 0

/** The amounts that are refused below 1000 yuan, and the message. */
export type LeastAmount = { of: readonly ('inFirstInvestAmount' | 'inDingTouAmount')[]; refusal: string }

/** Null when the investment can be sent, "" while something is missing, or else a message about the fault. */
export function investmentFault(plan: InvestmentPlanInput, least: LeastAmount): string | null {
  const { inFirstInvestAmount: first, inDingTouAmount: regular } = plan
  if (!first || !regular || !plan.inDingTouPeriod) return ''
  if (isNothing(first) && isNothing(regular)) return '请输入投资金额'
  if (least.of.some((name) => isTooLittle(plan[name]))) return least.refusal
  return isGrowthClear(plan) ? null : ''
}

export const LOW_REGULAR_AMOUNT = '定投金额请输入大于1000的金额'
export const isTooLittle = (amount: string) => !isNothing(amount) && Number(amount) < 1000

/** True when the regular amount doesn't grow, or all details of its growth are given. */
export const isGrowthClear = ({ isIncrease, increase, intervalTime, increaseTarget }: InvestmentPlanInput) =>
  isIncrease !== '1' || Boolean(increase && intervalTime && increaseTarget)

/** The whole numbers from 1 to the last. */
export const countTo = (last: number) => Array.from({ length: Math.max(0, last) }, (_, index) => index + 1)
