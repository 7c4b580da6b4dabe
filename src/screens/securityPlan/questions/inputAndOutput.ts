import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { removeZeroOfText } from '@/platform/formatters'
import { wanText, yuanText } from './wan'

/** The family's income in 万 and its living costs in yuan, as typed. */
export type InputAndOutput = {
  inYearIncomeMe: string
  inYearIncomeMate: string
  inMonthLivingCost: string
  /** The number of years without income after a serious illness. */
  inIncomeLost: string
  /** The number of years for which living costs are counted. */
  inYearLimit: string
  insuranceIncomeList: OtherIncome[]
}
export type OtherIncome = { incomeName: string; incomeAmount: string }

const USUAL_YEARS_LOST = '3'

export const inputAndOutputOf = (plan: InsurancePlanDetail | null): InputAndOutput => ({
  inYearIncomeMe: wanText(plan?.inYearIncomeMe),
  inYearIncomeMate: wanText(plan?.inYearIncomeMate),
  inMonthLivingCost: removeZeroOfText(plan?.inMonthLivingCost),
  inIncomeLost: plan?.inIncomeLost || USUAL_YEARS_LOST,
  inYearLimit: plan?.inYearLimit ?? '',
  insuranceIncomeList: (plan?.insuranceIncomeList ?? []).map(({ incomeName, incomeAmount }) => ({
    incomeName,
    incomeAmount: wanText(incomeAmount),
  })),
})

const numbered = (incomes: OtherIncome[], amountOf: (wan: string) => string) =>
  incomes.map(({ incomeName, incomeAmount }, index) => ({
    incomeName,
    incomeAmount: amountOf(incomeAmount),
    orderNum: String(index + 1),
  }))

export const formDraft = (form: InputAndOutput, hasMate: boolean) => ({
  ...form,
  inYearIncomeMate: hasMate ? form.inYearIncomeMate : '',
  insuranceIncomeList: numbered(form.insuranceIncomeList, (wan) => wan),
})

export function restoreInputAndOutput(draft: Partial<InputAndOutput>): InputAndOutput {
  const { insuranceIncomeList, ...texts } = draft
  return {
    ...inputAndOutputOf(null),
    ...texts,
    inIncomeLost: texts.inIncomeLost || USUAL_YEARS_LOST,
    insuranceIncomeList: Array.isArray(insuranceIncomeList) ? insuranceIncomeList : [],
  }
}

/** A message for each missing answer, in the order of the page. */
export const formGaps = (form: InputAndOutput, hasMate: boolean): string[] =>
  [
    !form.inYearIncomeMe && '请输入本人税后年收入',
    hasMate && !form.inYearIncomeMate && '请输入配偶税后年收入',
    !form.inMonthLivingCost && '请输入每月生活支出',
    !form.inYearLimit && '请选择持续年限',
  ].filter((gap) => gap !== false)

export const formAnswers = (form: InputAndOutput, hasMate: boolean) => ({
  inYearIncomeMe: yuanText(form.inYearIncomeMe),
  inYearIncomeMate: hasMate ? yuanText(form.inYearIncomeMate) : '0',
  inMonthLivingCost: form.inMonthLivingCost,
  inYearLimit: form.inYearLimit,
  inIncomeLost: form.inIncomeLost,
  insuranceIncomes: JSON.stringify(numbered(form.insuranceIncomeList, yuanText)),
})

/** The reason why no plan can be made from the answers, or null. */
export function formFault(form: InputAndOutput, hasMate: boolean): string | null {
  const { inYearIncomeMe, inYearIncomeMate } = formAnswers(form, hasMate)
  const others = form.insuranceIncomeList.map(({ incomeAmount }) => yuanText(incomeAmount))
  const income = [inYearIncomeMe, inYearIncomeMate, ...others].reduce((sum, yuan) => sum + Number(yuan), 0)
  if (income === 0) return '好友收入情况不能为0'
  return income < 12 * Number(form.inMonthLivingCost) ? '支出高于收入情况，请减低支出水平' : null
}
