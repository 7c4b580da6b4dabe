import { ovlRequestCommon } from '../http/client'
import type { FormParams } from '../http/formBody'
import { type InvestmentPlanInput, investment, rateResult, toRateResult } from './planRecords'
import { type Fields, figure, list, record, requestData, requestRecord, text } from './requestData'

type Drawing = { currentAge: string; startingAge: string; endAge: string; annualAmount: string }

/** A goal: "0" draws money from one age to another, "1" wants a sum. */
type Goal = InvestmentPlanInput & {
  inTargetName: string
  inTargetAmount: string
  customerId: string
  financialType: string
}

/** One year of the plan. */
const readYear = record({
  xValue: figure,
  yValue: figure,
  age: figure,
  investment: figure,
  targetCost: figure,
  annualInvest: figure,
  cumulativeInvest: figure,
})
export type FreedomCashFlowRow = ReturnType<typeof readYear>

/** A recommended product. */
const readProduct = record({
  productName: text,
  productCode: text,
  smProductType: text,
  productUrl: text,
  investStart: figure,
  productRatto: figure,
  /** 3 is a private fund. */
  productType: figure,
})
export type FreedomProgrammeItem = ReturnType<typeof readProduct>

export const toFreedomPlan = record({
  planId: text,
  customerId: text,
  /** "1": the plan was deleted. */
  isDelete: text,
  financialType: text,
  inTargetName: text,
  inTargetAmount: figure,
  currentAge: figure,
  startingAge: figure,
  endAge: figure,
  annualAmount: figure,
  inDingTouPeriod: figure,
  ...investment,
  ...rateResult,
  programme: list(readProduct),
  reList: list(readYear),
})
export type FreedomPlanDetail = ReturnType<typeof toFreedomPlan>

const path = (operation: string) => `/vq/wealth/${operation}`

/** The amount that the drawing needs, in yuan. */
export const getFreedomPlanTargetNeedAmount = async (params: Drawing) =>
  figure((await requestRecord<Fields>(path('getInTargetAmount'), params)).inTargetAmount)

const requestRate = async (operation: string, params: FormParams) =>
  toRateResult(await requestRecord(path(operation), params))

export const getFreedomPlanStageGoalRate = (params: Goal & Partial<Drawing>) => requestRate('getStageGoalRate', params)
export const getTargetPlanFixedRate = (params: Goal) => requestRate('compute', params)

/** An empty `planId` makes a new plan. */
export const requestGenerateProgramme = async (params: Goal & Drawing & { planId: string }) =>
  toFreedomPlan(await requestRecord(path('generateProgramme'), params))

export const requestFreedomDetailProgramme = async (params: { planId: string }) =>
  toFreedomPlan(await requestRecord(path('shareProgramme'), params))

/** Gives the whole reply; without data in it the plan is still there. */
export const requestFreedomDelProgramme = (params: { planId: string }) =>
  ovlRequestCommon({ path: path('deleteProgramme'), params })

export const requestFreedomSaveProgramme = (params: FormParams) => requestData(path('saveProgramme'), params)
