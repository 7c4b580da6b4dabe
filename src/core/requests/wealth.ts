import type { Figure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { FormParams } from '../http/formBody'
import { requestData } from './requestData'

type Id = string | number
type Text = string | null

/** How a friend invests towards a goal. Everything travels as text; amounts in yuan, times in years. */
export type InvestmentPlanInput = {
  inFirstInvestAmount: string
  inDingTouAmount: string
  /** "1" every week, "2" every two weeks, "3" every month, "4" once. */
  inDingTouTimes: string
  inDingTouPeriod: string
  /** "1" when the regular amount grows. */
  isIncrease: string
  /** "0" by a part of it, "1" by an amount. */
  increaseType: string
  increase: string
  intervalTime: string
  /** The regular amount at which it stops growing. */
  increaseTarget: string
}

/** What a goal asks of the money. Rates are fractions, amounts yuan. */
export type RateResult = {
  outIncomeRate?: Figure
  /** "1" a fixed rate reaches the goal, "3" it falls short, "2" this rate is needed. */
  rateFlag?: Text
  degreeOfCompletion?: Figure
  investmentIncome?: Figure
  gapAmount?: Figure
}

type Drawing = { currentAge: string; startingAge: string; endAge: string; annualAmount: string }

/** A goal: "0" draws money from one age to another, "1" wants a sum. */
type Goal = InvestmentPlanInput & {
  inTargetName: string
  inTargetAmount: string
  customerId: string
  financialType: string
}

/** One year of the plan. */
export type FreedomCashFlowRow = { xValue: Figure; yValue: Figure } & {
  [Name in 'age' | 'investment' | 'targetCost' | 'annualInvest' | 'cumulativeInvest']?: Figure
}

export type FreedomProgrammeItem = {
  productName: string
  investStart?: Figure
  productRatto?: Figure
  /** 3 is a private fund. */
  productType?: Figure
  productCode?: Text
  smProductType?: Text
  productUrl?: Text
}

export type FreedomPlanDetail = RateResult &
  Partial<Record<keyof Goal | keyof Drawing, Figure>> & {
    planId: Id
    customerId: Id
    /** "1": the plan was deleted. */
    isDelete?: Text
    investTotal?: Figure
    programme?: FreedomProgrammeItem[] | null
    reList?: FreedomCashFlowRow[] | null
  }

const ask = <Data>(operation: string, params: FormParams) => requestData<Data>(`/vq/wealth/${operation}`, params)

export const getFreedomPlanTargetNeedAmount = (params: Drawing) =>
  ask<{ inTargetAmount?: Figure }>('getInTargetAmount', params)
export const getFreedomPlanStageGoalRate = (params: Goal & Drawing) => ask<RateResult>('getStageGoalRate', params)
export const getTargetPlanFixedRate = (params: Goal) => ask<RateResult>('compute', params)

/** An empty `planId` makes a new plan. */
export const requestGenerateProgramme = (params: Goal & Drawing & { planId: string }) =>
  ask<FreedomPlanDetail>('generateProgramme', params)

export const requestFreedomDetailProgramme = (params: { planId: string }) =>
  ask<FreedomPlanDetail>('shareProgramme', params)
export const requestFreedomDelProgramme = (params: { planId: string }) =>
  ovlRequestCommon({ path: '/vq/wealth/deleteProgramme', params })
export const requestFreedomSaveProgramme = (params: FormParams) => ask('saveProgramme', params)
