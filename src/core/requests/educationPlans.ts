import type { Figure } from '@/platform/money'
import { type InvestmentPlanInput, investment, programme, rateResult } from './planRecords'
import { type Fields, figure, flag, list, record, requestData, requestRecord, text } from './requestData'

const plan = {
  planId: text,
  customerId: text,
  memberName: text,
  /** "0": the plan was deleted. */
  exitsPlan: text,
  outEduCost: figure,
  outEduYears: figure,
  educationFundReserve: figure,
  ...investment,
  ...rateResult,
}
const stage = {
  plansChildrenDictionaryId: text,
  inEduLevelType: text,
  inEduLevelName: text,
  inEduLocationType: text,
  inEduLocationName: text,
}

const readContrast = record({ investInitMoney: figure, investMoney: figure })
export type PlanContrast = ReturnType<typeof readContrast>

/** A plan for a child's education. Amounts are yuan, rates fractions. */
export const toEducationPlan = record({
  ...plan,
  childrenEdu: list(
    record({
      ...stage,
      /** The cost of a year. */
      preAmount: figure,
    }),
  ),
  programme: record(programme),
  /** The money put in, the same at a bank, and the same in the plan. */
  planContrastData: list(readContrast),
  curve: list(record({ childAge: figure, balance: figure })),
  cashFlows: list(record({ childAge: figure, eduInvest: figure, investUsed: figure, balance: figure })),
})
export type EducationPlanDetail = ReturnType<typeof toEducationPlan>

export const requestShareProgramme = async (params: { planId: string }) =>
  toEducationPlan(await requestRecord('/vq/children/shareProgramme', params))

const option = {
  ...stage,
  /** The cost of a year in whole yuan, as a field holds it. */
  preAmount: (sent?: Figure) => {
    const amount = figure(sent)
    return amount === null ? '' : String(Math.round(amount))
  },
}
/** A level of education at one kind of school. */
const readOption = record(option)
export type EduStageOption = ReturnType<typeof readOption>

/** A level of a child's education. */
const readStage = record({
  ...option,
  /** Levels that aren't shown can be added to the plan. */
  isShow: flag,
  /** The same level at every kind of school. */
  otherChildrenEdu: list(readOption),
})
export type EduStageItem = ReturnType<typeof readStage>

/** The levels that a child has still to go through. */
const readLevels = record({
  normal: list(readStage),
  /** At the schools of the elite. */
  elite: list(readStage),
})
export type EduLocationLists = ReturnType<typeof readLevels>

/** Null for a child who has nothing left to learn. */
export async function requestMultiEduLocationList(params: { birthday: string }) {
  const levels = readLevels(await requestData('/vq/children/multiEduLocationList', params))
  return levels.normal.length + levels.elite.length > 0 ? levels : null
}

type ChildsStages = {
  birthday: string
  /** The JSON text of the plan's stages, each with its id and the cost of a year. */
  childrenEdu: string
}

/** The cost of all stages, in yuan. */
export const requestEducationCost = async (params: ChildsStages) =>
  figure((await requestRecord<Fields>('/vq/children/educationCostRequired/compute', params)).estimatedEducationCosts)

type EducationInvestment = Omit<InvestmentPlanInput, 'inDingTouPeriod'> & { outEduYears: string }

const rate = {
  ...rateResult,
  /** "0": no plan can be made of it. */
  generate: text,
}
const readRate = record(rate)

export const requestOutIncomeRate = async (params: EducationInvestment & ChildsStages) =>
  readRate(await requestRecord('/vq/children/outIncomeRate/compute', params))

/** All answers for the plan; an empty `planId` begins one. */
export type EducationPlanInput = EducationInvestment &
  ChildsStages & { customerId: string; planId: string; eduType: string; memberName: string }

export const requestSaveEduInfo = async (params: EducationPlanInput) =>
  record({ planId: text, memberId: text })(await requestRecord('/vq/children/saveEduInfo', params))

export const requestGenerateProgramme = async (params: EducationPlanInput & { memberId: string }) =>
  toEducationPlan(await requestRecord('/vq/children/generateProgramme', params))

/** The answers given for a plan and its results. */
const readDraft = record({
  ...plan,
  ...rate,
  memberId: text,
  birthday: text,
  eduType: text,
  childrenEdu: list(readStage),
})
export type EducationPlanDraft = ReturnType<typeof readDraft>

/** Null where there is nothing to go on with. */
async function requestDraft(path: string, params: { planId: string }) {
  const reply = await requestData<object>(path, params)
  return reply && Object.keys(reply).length > 0 ? readDraft(reply) : null
}

/** To go on with a plan that isn't made yet. */
export const requestWaitCompleteEduPlan = (params: { planId: string }) =>
  requestDraft('/vq/children/waitCompleteEduPlan', params)

/** To make a plan anew. */
export const requestPlanDetail = (params: { planId: string }) => requestDraft('/vq/children/palnDetails', params)
