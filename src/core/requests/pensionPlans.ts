import { type InvestmentPlanInput, investment, programme, rateResult, toRateResult } from './planRecords'
import { figure, list, record, requestRecord, text } from './requestData'

/** A plan for somebody's old age: the answers and the results. Amounts are yuan, rates fractions. */
export const toPensionPlan = record({
  planId: text,
  customerId: text,
  customerName: text,
  customerSex: text,
  memberId: text,
  memberType: text,
  memberName: text,
  memberSex: text,
  birthday: text,
  socialInsurance: text,
  socialInsuranceProvinceCode: text,
  inRetireAge: figure,
  inFirstWorkAge: figure,
  inMonthIncome: figure,
  inSalaryRate: figure,
  inMonthCost: figure,
  expectedExpenditure: figure,
  nationalPension: figure,
  pensionRequired: figure,
  outPensionGap: figure,
  inDingTouPeriod: figure,
  ...investment,
  ...rateResult,
  ...programme,
  pensionAccountAmountList: list(record({ age: figure, pensionAmount: figure })),
  cashStreamDataList: list(
    record({ age: figure, perYearInvest: figure, investAmountSum: figure, accountAmount: figure }),
  ),
})
export type PensionPlanDetail = ReturnType<typeof toPensionPlan>

export const requestPensionPlanDetail = async (params: { planId: string }) =>
  toPensionPlan(await requestRecord('/vq/pension/memberPensionInfo', params))

/** The person and the needs of their old age. Everything travels as text; amounts in yuan, the rate as a fraction. */
export type PensionNeeds = Record<
  | 'customerId'
  | 'memberName'
  | 'memberType'
  | 'memberSex'
  | 'birthday'
  | 'inRetireAge'
  | 'socialInsurance'
  | 'socialInsuranceProvinceCode'
  | 'inMonthCost'
  | 'inFirstWorkAge'
  | 'inMonthIncome'
  | 'inSalaryRate',
  string
>

/** The money that will be missing, and the plan in which that is kept. */
const readGap = record({
  planId: text,
  memberId: text,
  /** In all. */
  pensionGap: figure,
  /** A month, like the next two. */
  pensionRequired: figure,
  expectedExpenditure: figure,
  nationalPension: figure,
})

/** Keeps the answers as well; an empty `planId` begins a plan. */
export const requestPensionGap = async (params: PensionNeeds & { planId: string }) =>
  readGap(await requestRecord('/vq/pension/pensionGap', params))

export const requestPensionProfit = async (params: InvestmentPlanInput & { planId: string; memberId: string }) =>
  toRateResult(await requestRecord('/vq/pension/pensionYield', params))

/** Makes the plan from all that was answered. */
export const requestPensionGeneratePlan = async (params: { planId: string }) =>
  toPensionPlan(await requestRecord('/vq/pension/generatePensionPlan', params))
