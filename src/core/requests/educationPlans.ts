import {
  investmentFigures,
  investmentTexts,
  type ProgrammeReply,
  type RateResult,
  toProgramme,
  toRateResult,
} from './planRecords'
import { type Figures, type Reply, readFigures, readTexts, requestRecord, type Texts } from './requestData'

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
