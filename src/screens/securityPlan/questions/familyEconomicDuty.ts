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

const yearsOf = {
  inMonthMortgage: 'mortgageYearLimit',
  inMonthCarLoan: 'carLoanYearLimit',
  inParentSupport: 'parentSupportYearLimit',
} as const
export type Payment = keyof typeof yearsOf
const payments = Object.keys(yearsOf) as Payment[]

/**
 * Years that weren't chosen are sent as "0". Beside an amount they count as not chosen, or they could never be
 * corrected.
 */
function openForgottenYears(duty: FamilyEconomicDuty): FamilyEconomicDuty {
  const forgotten = payments.filter((payment) => Number(duty[payment]) > 0 && duty[yearsOf[payment]] === '0')
  return { ...duty, ...Object.fromEntries(forgotten.map((payment) => [yearsOf[payment], ''])) }
}

const recordOf = (plan: InsurancePlanDetail | null): FamilyEconomicDuty => ({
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

export const familyEconomicDutyOf = (plan: InsurancePlanDetail | null) => openForgottenYears(recordOf(plan))

/** Puts in the usual cost where there is none: it is saved as 0 for families without a child, who may have one now. */
export function withEducationCost(duty: FamilyEconomicDuty, hasChild: boolean): FamilyEconomicDuty {
  const { inEduLevelType, inEducationCost } = duty
  const isOpen = hasChild && (!inEducationCost || inEducationCost === '0')
  return isOpen ? { ...duty, inEducationCost: educationOf(inEduLevelType).cost } : duty
}

export const restoreDuty = (draft: Partial<FamilyEconomicDuty>, hasChild: boolean): FamilyEconomicDuty =>
  withEducationCost(openForgottenYears({ ...recordOf(null), ...draft }), hasChild)

/** The answers as they are kept and sent: without a child there is no cost of education. */
export const forFamily = (duty: FamilyEconomicDuty, hasChild: boolean): FamilyEconomicDuty =>
  hasChild ? duty : { ...duty, inEducationCost: '0' }

/** Changes an amount and its years with it: "0" for an amount of 0, and to be chosen for the next one. */
export function withPayment(duty: FamilyEconomicDuty, payment: Payment, amount: string): FamilyEconomicDuty {
  const years = yearsOf[payment]
  const chosen = amount === '0' ? '0' : duty[years] === '0' ? '' : duty[years]
  return { ...duty, [payment]: amount, [years]: chosen }
}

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
