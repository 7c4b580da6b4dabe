import { readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { FormParams } from '../http/formBody'
import {
  type InvestmentPlanInput,
  investmentFigures,
  investmentTexts,
  type RateResult,
  toRateResult,
} from './planRecords'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

type Drawing = { currentAge: string; startingAge: string; endAge: string; annualAmount: string }

/** A goal: "0" draws money from one age to another, "1" wants a sum. */
type Goal = InvestmentPlanInput & {
  inTargetName: string
  inTargetAmount: string
  customerId: string
  financialType: string
}

const yearFigures = ['xValue', 'yValue', 'age', 'investment', 'targetCost', 'annualInvest', 'cumulativeInvest'] as const
/** One year of the plan. */
export type FreedomCashFlowRow = Figures<(typeof yearFigures)[number]>

const productTexts = ['productName', 'productCode', 'smProductType', 'productUrl'] as const
const productFigures = ['investStart', 'productRatto', 'productType'] as const
/** A recommended product; type 3 is a private fund. */
export type FreedomProgrammeItem = Texts<(typeof productTexts)[number]> & Figures<(typeof productFigures)[number]>

const planTexts = ['planId', 'customerId', 'isDelete', 'financialType', 'inTargetName', ...investmentTexts] as const
const planFigures = [
  'inTargetAmount',
  'currentAge',
  'startingAge',
  'endAge',
  'annualAmount',
  'inDingTouPeriod',
  ...investmentFigures,
] as const

/** `isDelete` "1": the plan was deleted. */
export type FreedomPlanDetail = RateResult &
  Texts<(typeof planTexts)[number]> &
  Figures<(typeof planFigures)[number]> & { programme: FreedomProgrammeItem[]; reList: FreedomCashFlowRow[] }

export type FreedomPlanReply = Reply<keyof RateResult | (typeof planTexts)[number] | (typeof planFigures)[number]> & {
  programme?: Reply<keyof FreedomProgrammeItem>[] | null
  reList?: Reply<keyof FreedomCashFlowRow>[] | null
}

export const toFreedomPlan = (reply: FreedomPlanReply): FreedomPlanDetail => ({
  ...toRateResult(reply),
  ...readTexts(reply, planTexts),
  ...readFigures(reply, planFigures),
  programme: (reply.programme ?? []).map((row) => ({
    ...readTexts(row, productTexts),
    ...readFigures(row, productFigures),
  })),
  reList: (reply.reList ?? []).map((row) => readFigures(row, yearFigures)),
})

const path = (operation: string) => `/vq/wealth/${operation}`

/** The amount that the drawing needs, in yuan. */
export async function getFreedomPlanTargetNeedAmount(params: Drawing): Promise<number | null> {
  const reply = await requestRecord<Reply<'inTargetAmount'>>(path('getInTargetAmount'), params)
  return readFigure(reply.inTargetAmount)
}

const requestRate = async (operation: string, params: FormParams) =>
  toRateResult(await requestRecord<Reply<keyof RateResult>>(path(operation), params))

export const getFreedomPlanStageGoalRate = (params: Goal & Partial<Drawing>) => requestRate('getStageGoalRate', params)
export const getTargetPlanFixedRate = (params: Goal) => requestRate('compute', params)

/** An empty `planId` makes a new plan. */
export async function requestGenerateProgramme(params: Goal & Drawing & { planId: string }) {
  return toFreedomPlan(await requestRecord<FreedomPlanReply>(path('generateProgramme'), params))
}

export async function requestFreedomDetailProgramme(params: { planId: string }) {
  return toFreedomPlan(await requestRecord<FreedomPlanReply>(path('shareProgramme'), params))
}

/** Gives the whole reply; without data in it the plan is still there. */
export const requestFreedomDelProgramme = (params: { planId: string }) =>
  ovlRequestCommon({ path: path('deleteProgramme'), params })

export const requestFreedomSaveProgramme = (params: FormParams) => requestData(path('saveProgramme'), params)
