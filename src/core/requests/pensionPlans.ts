import {
  type InvestmentPlanInput,
  investmentFigures,
  investmentTexts,
  type ProgrammeReply,
  type RateResult,
  toProgramme,
  toRateResult,
} from './planRecords'
import { type Figures, type Reply, readFigures, readTexts, requestRecord, type Texts } from './requestData'

const planTexts = [
  'planId',
  'customerId',
  'customerName',
  'customerSex',
  'memberId',
  'memberType',
  'memberName',
  'memberSex',
  'birthday',
  'socialInsurance',
  'socialInsuranceProvinceCode',
  ...investmentTexts,
] as const
const planFigures = [
  'inRetireAge',
  'inFirstWorkAge',
  'inMonthIncome',
  'inSalaryRate',
  'inMonthCost',
  'expectedExpenditure',
  'nationalPension',
  'pensionRequired',
  'outPensionGap',
  'inDingTouPeriod',
  ...investmentFigures,
] as const
const accountNames = ['age', 'pensionAmount'] as const
const cashNames = ['age', 'perYearInvest', 'investAmountSum', 'accountAmount'] as const

/** A plan for somebody's old age: what was answered and what follows from it. Amounts are yuan, rates fractions. */
export type PensionPlanDetail = Texts<(typeof planTexts)[number]> &
  Figures<(typeof planFigures)[number]> &
  RateResult &
  ReturnType<typeof toProgramme> & {
    pensionAccountAmountList: Figures<(typeof accountNames)[number]>[]
    cashStreamDataList: Figures<(typeof cashNames)[number]>[]
  }

export type PensionPlanReply = Reply<(typeof planTexts)[number] | (typeof planFigures)[number] | keyof RateResult> &
  ProgrammeReply & {
    pensionAccountAmountList?: Reply<(typeof accountNames)[number]>[] | null
    cashStreamDataList?: Reply<(typeof cashNames)[number]>[] | null
  }

export const toPensionPlan = (reply: PensionPlanReply): PensionPlanDetail => ({
  ...readTexts(reply, planTexts),
  ...readFigures(reply, planFigures),
  ...toRateResult(reply),
  ...toProgramme(reply),
  pensionAccountAmountList: (reply.pensionAccountAmountList ?? []).map((row) => readFigures(row, accountNames)),
  cashStreamDataList: (reply.cashStreamDataList ?? []).map((row) => readFigures(row, cashNames)),
})

export async function requestPensionPlanDetail(params: { planId: string }): Promise<PensionPlanDetail> {
  return toPensionPlan(await requestRecord<PensionPlanReply>('/vq/pension/memberPensionInfo', params))
}

/** Whose old age it is and what it will need. Everything travels as text; amounts in yuan, the rate as a fraction. */
export type PensionNeeds = Texts<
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
  | 'inSalaryRate'
>

const gapFigures = ['pensionGap', 'pensionRequired', 'expectedExpenditure', 'nationalPension'] as const
/** What will be missing, in all and a month, and with which plan that is kept. */
export type PensionGap = Texts<'planId' | 'memberId'> & Figures<(typeof gapFigures)[number]>

/** Keeps the answers as well; an empty `planId` begins a plan. */
export async function requestPensionGap(params: PensionNeeds & { planId: string }): Promise<PensionGap> {
  const reply = await requestRecord<Reply<keyof PensionGap>>('/vq/pension/pensionGap', params)
  return { ...readTexts(reply, ['planId', 'memberId']), ...readFigures(reply, gapFigures) }
}

export async function requestPensionProfit(params: InvestmentPlanInput & { planId: string; memberId: string }) {
  return toRateResult(await requestRecord<Reply<keyof RateResult>>('/vq/pension/pensionYield', params))
}

/** Makes the plan from all that was answered. */
export async function requestPensionGeneratePlan(params: { planId: string }): Promise<PensionPlanDetail> {
  return toPensionPlan(await requestRecord<PensionPlanReply>('/vq/pension/generatePensionPlan', params))
}
