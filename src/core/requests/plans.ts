import type { PagedRows } from '../query/queryClient'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestData,
  requestRecord,
  type Texts,
  toPage,
} from './requestData'
import { requestFreedomDelProgramme } from './wealth'

const planTexts = ['planId', 'planName', 'planStatus', 'dingTouTimes', 'memberType', 'eduMode'] as const
const planFigures = [
  'firstInvestAmount',
  'inDingTouAmount',
  'investmentPeriod',
  'outPensionGap',
  'inMonthCost',
  'retireAge',
  'outEduCost',
  'targetAmount',
] as const
/** A plan for education, retirement or freedom; each kind fills in what it has. Amounts are yuan. */
export type PlanListItem = Texts<(typeof planTexts)[number]> & Figures<(typeof planFigures)[number]>

const coverNames = ['accidentAssure', 'medicalAssure', 'criticalAssure', 'lifeAssure'] as const
const summaryTexts = ['planId', 'currentNode'] as const
const summaryFigures = ['outInsuranceAmount', 'insuranceRate'] as const
/** The security plan: how far its questions have come, what should be covered, and what is, member by member. */
export type InsurancePlanSummary = Texts<(typeof summaryTexts)[number]> &
  Figures<(typeof summaryFigures)[number]> & {
    plans: (Texts<'memberName'> & Figures<(typeof coverNames)[number]>)[]
  }

const customerTexts = ['phoneNum', 'sex', 'customerUserId', 'updateTime', 'createTime'] as const
/** All plans of one customer. Who has no name is known by the phone number. */
export type PlanCustomerDetail = Texts<(typeof customerTexts)[number]> & {
  userName: string | null
  /** Linked with a friend of the advisor. */
  isRelation: boolean
  plansInsuranceList: InsurancePlanSummary | null
  plansChildrenList: PlanListItem[]
  plansPensionList: PlanListItem[]
  plansWealthList: PlanListItem[]
}

type PlanReply = Reply<keyof PlanListItem>
type SummaryReply = Reply<(typeof summaryTexts)[number] | (typeof summaryFigures)[number]> & {
  plans?: Reply<'memberName' | (typeof coverNames)[number]>[] | null
}
type PlanCustomerReply = Reply<(typeof customerTexts)[number] | 'userName' | 'isRelation'> & {
  /** One record, whatever its name says. */
  plansInsuranceList?: SummaryReply | null
  plansChildrenList?: PlanReply[] | null
  plansPensionList?: PlanReply[] | null
  plansWealthList?: PlanReply[] | null
}

export async function requestPlanDetail(params: { customerId: string }): Promise<PlanCustomerDetail> {
  const reply = await requestRecord<PlanCustomerReply>('/vq/history/planDetail', params)
  return {
    ...readTexts(reply, customerTexts),
    userName: String(reply.userName ?? '') || null,
    isRelation: reply.isRelation === 1,
    plansInsuranceList: reply.plansInsuranceList ? toSummary(reply.plansInsuranceList) : null,
    plansChildrenList: toPlans(reply.plansChildrenList),
    plansPensionList: toPlans(reply.plansPensionList),
    plansWealthList: toPlans(reply.plansWealthList),
  }
}

/** A customer with the state of each kind of plan. */
export type HistoryPlanRow = Texts<'customerId' | 'phoneNum' | 'lastUpdateTime'> & {
  userName: string | null
  isRelation: boolean
  planTypeList: Texts<'planTypeName' | 'status'>[]
}
type HistoryPlansReply = {
  data?: PagedRows<
    Reply<'customerId' | 'phoneNum' | 'lastUpdateTime' | 'userName' | 'isRelation'> & {
      planTypeList?: Reply<'planTypeName' | 'status'>[] | null
    }
  > | null
}

/** For lists that keep their first page. */
export const HISTORY_PLANS_PATH = '/vq/history/plan'
export const toHistoryPlans = ({ data }: HistoryPlansReply): Page<HistoryPlanRow> =>
  toPage(data ?? null, ({ planTypeList, ...row }) => ({
    ...readTexts(row, ['customerId', 'phoneNum', 'lastUpdateTime']),
    userName: String(row.userName ?? '') || null,
    isRelation: row.isRelation === 1,
    planTypeList: (planTypeList ?? []).map((plan) => readTexts(plan, ['planTypeName', 'status'])),
  }))

const toPlans = (plans: PlanReply[] | null | undefined): PlanListItem[] =>
  (plans ?? []).map((plan) => ({ ...readTexts(plan, planTexts), ...readFigures(plan, planFigures) }))

const toSummary = (reply: SummaryReply): InsurancePlanSummary => ({
  ...readTexts(reply, summaryTexts),
  ...readFigures(reply, summaryFigures),
  plans: (reply.plans ?? []).map((member) => ({
    ...readTexts(member, ['memberName']),
    ...readFigures(member, coverNames),
  })),
})

/** Deletes every plan of the customer. */
export const requestDetelePlan = (params: { customerId: string }) => requestData('/vq/history/deletePlan', params)

export const requestDeteleInsurancePlan = (params: { insurancePlanId: string }) =>
  requestData('/vq/insurance/deletePlan', params)

// The server may accept the request and keep the plan all the same.
const KEPT = '删除失败!'

export const requestDeteleChildrenPlanPlan = (params: { planId: string }) => requestData('/vq/children/delPlan', params)

export async function requestDetelePensionPlanPlan(params: { planId: string }) {
  const data = await requestData<{ result?: unknown }>('/vq/pension/deletePensionPlan', params)
  if (data?.result !== 1) throw new Error(KEPT)
  return data
}

export async function requestDeteleWealthPlanPlan(params: { planId: string }) {
  const { data } = await requestFreedomDelProgramme(params)
  if (!data) throw new Error(KEPT)
  return data
}
