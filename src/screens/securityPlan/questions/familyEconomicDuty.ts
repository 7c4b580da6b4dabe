import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { removeZeroOfText } from '@/platform/formatters'
import { wanText, yuanText } from './wan'

/** The family's debts, duties and assets as typed: education and assets in 万, the rest in yuan and years. */
export type FamilyEconomicDuty = {
  inMonthMortgage: string
  mortgageYearLimit: string
  inMonthCarLoan: string
  carLoanYearLimit: string
  inOtherDebt: string
  inParentSupport: string
  parentSupportYearLimit: string
  inEduLevelType: string
  inEducationCost: string
  realAssets: string
  /** 1 when the assets reduce the needed cover. */
  realizableAssetsIncludeAssure: number
}

/** The kinds of education with their usual costs in 万. */
export const educations = [
  { level: '1', name: '普通教育', cost: '15' },
  { level: '2', name: '精英教育', cost: '50' },
  { level: '3', name: '海外教育', cost: '100' },
] as const
export const educationOf = (type: string) => educations.find(({ level }) => level === type) ?? educations[0]

export const familyEconomicDutyOf = (plan: InsurancePlanDetail | null): FamilyEconomicDuty => ({
  inMonthMortgage: removeZeroOfText(plan?.inMonthMortgage),
  mortgageYearLimit: plan?.mortgageYearLimit ?? '',
  inMonthCarLoan: removeZeroOfText(plan?.inMonthCarLoan),
  carLoanYearLimit: plan?.carLoanYearLimit ?? '',
  inOtherDebt: removeZeroOfText(plan?.inOtherDebt),
  inParentSupport: removeZeroOfText(plan?.inParentSupport),
  parentSupportYearLimit: plan?.parentSupportYearLimit ?? '',
  inEduLevelType: plan?.inEduLevelType || '1',
  inEducationCost: wanText(plan?.inEduCost),
  realAssets: wanText(plan?.realizableAssets),
  realizableAssetsIncludeAssure: plan?.realizableAssetsIncludeAssure === '1' ? 1 : 0,
})

/** Puts in the usual cost where there is none: it is saved as 0 for families without a child, who may have one now. */
export function withEducationCost(duty: FamilyEconomicDuty, hasChild: boolean): FamilyEconomicDuty {
  const { inEduLevelType, inEducationCost } = duty
  const isOpen = hasChild && (!inEducationCost || inEducationCost === '0')
  return isOpen ? { ...duty, inEducationCost: educationOf(inEduLevelType).cost } : duty
}

export function restoreDuty(draft: Partial<FamilyEconomicDuty>, hasChild: boolean): FamilyEconomicDuty {
  const duty = { ...familyEconomicDutyOf(null), ...draft }
  // In a draft, the cost is only empty if the advisor has deleted it.
  return duty.inEducationCost ? withEducationCost(duty, hasChild) : duty
}

/**
 * An amount of 0 has no years. The form keeps the chosen ones all the same, because the amount is 0 for a moment while
 * 5000 is corrected to 2000. Beside an amount, "0" is how forgotten years were sent: they can be chosen again.
 */
const yearsFor = (amount: string, years: string) => (amount === '0' ? '0' : years === '0' ? '' : years)

/** The answers as they are shown, kept and sent: without a child there is no cost of education. */
export const forFamily = (duty: FamilyEconomicDuty, hasChild: boolean): FamilyEconomicDuty => ({
  ...duty,
  mortgageYearLimit: yearsFor(duty.inMonthMortgage, duty.mortgageYearLimit),
  carLoanYearLimit: yearsFor(duty.inMonthCarLoan, duty.carLoanYearLimit),
  parentSupportYearLimit: yearsFor(duty.inParentSupport, duty.parentSupportYearLimit),
  inEducationCost: hasChild ? duty.inEducationCost : '0',
})

export const dutyAnswers = (duty: FamilyEconomicDuty) => ({
  inMonthMortgage: duty.inMonthMortgage || '0',
  mortgageYearLimit: duty.mortgageYearLimit || '0',
  inMonthCarLoan: duty.inMonthCarLoan || '0',
  carLoanYearLimit: duty.carLoanYearLimit || '0',
  inOtherDebt: duty.inOtherDebt || '0',
  inParentSupport: duty.inParentSupport || '0',
  parentSupportYearLimit: duty.parentSupportYearLimit || '0',
  inEduLevelType: duty.inEduLevelType,
  inEduCost: yuanText(duty.inEducationCost),
  realizableAssets: yuanText(duty.realAssets),
  realizableAssetsIncludeAssure: String(duty.realizableAssetsIncludeAssure),
})

/** The plan's own answers, to be sent back when only the premium changes. Unknown ones are left out. */
export const recordedDuty = (plan: InsurancePlanDetail) => ({
  ...dutyAnswers(familyEconomicDutyOf(plan)),
  inEduLevelType: plan.inEduLevelType || undefined,
  realizableAssets: plan.realizableAssets === null ? undefined : String(plan.realizableAssets),
  realizableAssetsIncludeAssure: plan.realizableAssetsIncludeAssure || undefined,
})
