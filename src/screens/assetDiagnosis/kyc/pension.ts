import type { KycFamilyMember, MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { readFigure } from '@/platform/money'
import { MONTHLY_EXP_AMOUNT } from '@/screens/goalPlans/pension/monthlyExpenses'

/** What a month is to cost, or a middling life until somebody says. */
export const monthCost = (plan: MemberPensionPlan | undefined) => plan?.planMonthCost || MONTHLY_EXP_AMOUNT[3]!
export const retireAge = (plan: MemberPensionPlan | undefined) => plan?.planRetireAge || '60'

/** Women retire at 60 at the latest, men at 65. */
export const retireAges = ({ memberSex }: KycFamilyMember) =>
  Array.from({ length: memberSex === '1' ? 26 : 21 }, (_, index) => String(40 + index))

/** Nobody plans for a retirement that has begun. */
export const isPast = (age: string, { memberAge }: KycFamilyMember) => (readFigure(memberAge) ?? 0) >= Number(age)

/** What keeps the page from being saved; each has to say for how long, and what the money should earn. */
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
