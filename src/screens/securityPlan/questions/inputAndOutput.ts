import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { removeZeroOfText } from '@/platform/formatters'
import { wanText, yuanText } from './wan'

/** What the family earns and spends. Incomes are in 万 and the living cost in yuan, as typed. */
export type InputAndOutput = {
  inYearIncomeMe: string
  inYearIncomeMate: string
  inMonthLivingCost: string
  /** For how many years an illness takes the income away. */
  inIncomeLost: string
  /** For how many years the family has to live on. */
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

/** What still has to be answered, in the order of the page. */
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

/** Why no plan can be made of the answers, if so. */
export function formFault(form: InputAndOutput, hasMate: boolean): string | null {
  const { inYearIncomeMe, inYearIncomeMate } = formAnswers(form, hasMate)
  const others = form.insuranceIncomeList.map(({ incomeAmount }) => yuanText(incomeAmount))
  const income = [inYearIncomeMe, inYearIncomeMate, ...others].reduce((sum, yuan) => sum + Number(yuan), 0)
  if (income === 0) return '好友收入情况不能为0'
  return income < 12 * Number(form.inMonthLivingCost) ? '支出高于收入情况，请减低支出水平' : null
}
