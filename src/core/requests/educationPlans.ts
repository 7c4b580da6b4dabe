import { type Figure, readFigure } from '@/platform/money'
import {
  type InvestmentPlanInput,
  investmentFigures,
  investmentTexts,
  type ProgrammeReply,
  type RateResult,
  toProgramme,
  toRateResult,
} from './planRecords'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const planTexts = ['planId', 'customerId', 'memberName', 'exitsPlan', ...investmentTexts] as const
const planFigures = ['outEduCost', 'outEduYears', 'educationFundReserve', ...investmentFigures] as const
const stageTexts = [
  'plansChildrenDictionaryId',
  'inEduLevelType',
  'inEduLevelName',
  'inEduLocationType',
  'inEduLocationName',
] as const
const contrastNames = ['investInitMoney', 'investMoney'] as const
const curveNames = ['childAge', 'balance'] as const
const cashNames = ['childAge', 'eduInvest', 'investUsed', 'balance'] as const

/** A plan for a child's education. `exitsPlan` "0": the plan was deleted. Amounts are yuan, rates fractions. */
export type EducationPlanDetail = Texts<(typeof planTexts)[number]> &
  Figures<(typeof planFigures)[number]> &
  RateResult & {
    /** `preAmount` is the cost of a year. */
    childrenEdu: (Texts<(typeof stageTexts)[number]> & Figures<'preAmount'>)[]
    programme: ReturnType<typeof toProgramme>
    /** What is put in, what a bank would make of it, and what the plan does. */
    planContrastData: Figures<(typeof contrastNames)[number]>[]
    curve: Figures<(typeof curveNames)[number]>[]
    cashFlows: Figures<(typeof cashNames)[number]>[]
  }

export type EducationPlanReply = Reply<(typeof planTexts)[number] | (typeof planFigures)[number] | keyof RateResult> & {
  childrenEdu?: Reply<(typeof stageTexts)[number] | 'preAmount'>[] | null
  programme?: ProgrammeReply | null
  planContrastData?: Reply<(typeof contrastNames)[number]>[] | null
  curve?: Reply<(typeof curveNames)[number]>[] | null
  cashFlows?: Reply<(typeof cashNames)[number]>[] | null
}

export const toEducationPlan = (reply: EducationPlanReply): EducationPlanDetail => ({
  ...readTexts(reply, planTexts),
  ...readFigures(reply, planFigures),
  ...toRateResult(reply),
  childrenEdu: (reply.childrenEdu ?? []).map((stage) => ({
    ...readTexts(stage, stageTexts),
    ...readFigures(stage, ['preAmount']),
  })),
  programme: toProgramme(reply.programme ?? {}),
  planContrastData: (reply.planContrastData ?? []).map((row) => readFigures(row, contrastNames)),
  curve: (reply.curve ?? []).map((row) => readFigures(row, curveNames)),
  cashFlows: (reply.cashFlows ?? []).map((row) => readFigures(row, cashNames)),
})

export async function requestShareProgramme(params: { planId: string }): Promise<EducationPlanDetail> {
  return toEducationPlan(await requestRecord<EducationPlanReply>('/vq/children/shareProgramme', params))
}

type OptionReply = Reply<(typeof stageTexts)[number] | 'preAmount'>
type StageReply = OptionReply & { isShow?: Figure; otherChildrenEdu?: OptionReply[] | null }

/** A level of education at one kind of school. `preAmount` is a year's cost in whole yuan, as a field holds it. */
export type EduStageOption = Texts<(typeof stageTexts)[number] | 'preAmount'>
/** A level of a child's education. One that isn't shown can be added to the plan. */
export type EduStageItem = EduStageOption & {
  isShow: boolean
  /** The same level at every kind of school. */
  otherChildrenEdu: EduStageOption[]
}

const toOption = (reply: OptionReply): EduStageOption => {
  const amount = readFigure(reply.preAmount)
  return { ...readTexts(reply, stageTexts), preAmount: amount === null ? '' : String(Math.round(amount)) }
}
const toStages = (replies: StageReply[] | null | undefined): EduStageItem[] =>
  (replies ?? []).map((reply) => ({
    ...toOption(reply),
    isShow: String(reply.isShow) === '1',
    otherChildrenEdu: (reply.otherChildrenEdu ?? []).map(toOption),
  }))

/** What a child has still to learn, as most do it and at the schools of the elite. */
export type EduLocationLists = { normal: EduStageItem[]; elite: EduStageItem[] }

/** Null for a child who has nothing left to learn. */
export async function requestMultiEduLocationList(params: { birthday: string }): Promise<EduLocationLists | null> {
  const reply = await requestData<{ normal?: StageReply[] | null; elite?: StageReply[] | null }>(
    '/vq/children/multiEduLocationList',
    params,
  )
  const lists = { normal: toStages(reply?.normal), elite: toStages(reply?.elite) }
  return lists.normal.length + lists.elite.length > 0 ? lists : null
}

/** `childrenEdu` is the JSON text of the plan's stages, each with its id and what a year costs. */
type ChildsStages = { birthday: string; childrenEdu: string }

/** What all of it costs, in yuan. */
export async function requestEducationCost(params: ChildsStages): Promise<number | null> {
  const path = '/vq/children/educationCostRequired/compute'
  return readFigure((await requestRecord<Reply<'estimatedEducationCosts'>>(path, params)).estimatedEducationCosts)
}

type EducationInvestment = Omit<InvestmentPlanInput, 'inDingTouPeriod'> & { outEduYears: string }
/** `generate` "0": no plan can be made of it. */
export type EducationRate = RateResult & { generate: string }

const toEducationRate = (reply: Reply<keyof EducationRate>): EducationRate => ({
  ...toRateResult(reply),
  generate: String(reply.generate ?? ''),
})

export async function requestOutIncomeRate(params: EducationInvestment & ChildsStages): Promise<EducationRate> {
  return toEducationRate(await requestRecord('/vq/children/outIncomeRate/compute', params))
}

/** All that is answered for the plan; an empty `planId` begins one. */
export type EducationPlanInput = EducationInvestment &
  ChildsStages & { customerId: string; planId: string; eduType: string; memberName: string }

export async function requestSaveEduInfo(params: EducationPlanInput): Promise<Texts<'planId' | 'memberId'>> {
  const reply = await requestRecord<Reply<'planId' | 'memberId'>>('/vq/children/saveEduInfo', params)
  return readTexts(reply, ['planId', 'memberId'])
}

export async function requestGenerateProgramme(params: EducationPlanInput & { memberId: string }) {
  return toEducationPlan(await requestRecord<EducationPlanReply>('/vq/children/generateProgramme', params))
}

const draftTexts = ['memberId', 'birthday', 'eduType'] as const
type DraftReply = Omit<EducationPlanReply, 'childrenEdu'> &
  Reply<(typeof draftTexts)[number] | 'generate'> & { childrenEdu?: StageReply[] | null }
/** What was answered for a plan and what came of it. */
export type EducationPlanDraft = ReturnType<typeof toDraft>

const toDraft = ({ childrenEdu, ...reply }: DraftReply) => ({
  ...readTexts(reply, [...planTexts, ...draftTexts]),
  ...readFigures(reply, planFigures),
  ...toEducationRate(reply),
  childrenEdu: toStages(childrenEdu),
})

/** Null where there is nothing to go on with. */
async function requestDraft(path: string, params: { planId: string }): Promise<EducationPlanDraft | null> {
  const reply = await requestData<DraftReply>(path, params)
  return reply && Object.keys(reply).length > 0 ? toDraft(reply) : null
}

/** To go on with a plan that isn't made yet. */
export const requestWaitCompleteEduPlan = (params: { planId: string }) =>
  requestDraft('/vq/children/waitCompleteEduPlan', params)

/** To make a plan anew. */
export const requestPlanDetail = (params: { planId: string }) => requestDraft('/vq/children/palnDetails', params)
