import type { KycFamilyMember, MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { readFigure } from '@/platform/money'
import { MONTHLY_EXP_AMOUNT } from '@/screens/goalPlans/pension/monthlyExpenses'

/** The monthly spending, or a medium one until something is chosen. */
export const monthCost = (plan: MemberPensionPlan | undefined) => plan?.planMonthCost || MONTHLY_EXP_AMOUNT[3]!
export const retireAge = (plan: MemberPensionPlan | undefined) => plan?.planRetireAge || '60'

/** The ages to choose from: up to 65 for men, up to 60 for women. */
export const retireAges = ({ memberSex }: KycFamilyMember) =>
  Array.from({ length: memberSex === '1' ? 26 : 21 }, (_, index) => String(40 + index))

/** True when the member would have retired already. */
export const isPast = (age: string, { memberAge }: KycFamilyMember) => (readFigure(memberAge) ?? 0) >= Number(age)

/** The first missing answer as a message, or null. Each member needs the years and the expected return. */
export function pensionFault(plans: (MemberPensionPlan | undefined)[]): string | null {
  if (!plans.every((plan) => plan?.planYears)) return '请求填写养老金年限'
  return plans.every((plan) => plan?.planPayBack) ? null : '请求退休资金预计回报'
}

export const sentPension = (plan: MemberPensionPlan) => ({
  id: plan.id ?? '',
  memberId: plan.memberId,
  planMonthCost: monthCost(plan),
  planRetireAge: retireAge(plan),
  planYears: plan.planYears || '0',
  planPayBack: plan.planPayBack || '0',
})
