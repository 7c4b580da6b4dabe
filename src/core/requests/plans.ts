import { type ListPage, requestKeptList } from '../cache/requestCache'
import { figure, flag, list, optional, paged, record, requestData, requestRecord, text } from './requestData'
import { requestFreedomDelProgramme } from './wealth'

/** A plan for education, retirement or freedom; each kind fills in its own figures. Amounts are yuan. */
const readPlan = record({
  planId: text,
  planName: text,
  planStatus: text,
  dingTouTimes: text,
  memberType: text,
  eduMode: text,
  firstInvestAmount: figure,
  inDingTouAmount: figure,
  investmentPeriod: figure,
  outPensionGap: figure,
  inMonthCost: figure,
  retireAge: figure,
  outEduCost: figure,
  targetAmount: figure,
})
export type PlanListItem = ReturnType<typeof readPlan>

const readSecurityPlan = record({
  planId: text,
  /** The last part of the questions that was answered. */
  currentNode: text,
  /** The cover that is needed. */
  outInsuranceAmount: figure,
  insuranceRate: figure,
  /** The cover that exists, member by member. */
  plans: list(
    record({
      memberName: text,
      accidentAssure: figure,
      medicalAssure: figure,
      criticalAssure: figure,
      lifeAssure: figure,
    }),
  ),
})
export type InsurancePlanSummary = ReturnType<typeof readSecurityPlan>

/** Null for a customer without a name, who is known by the phone number. */
const userName = (sent: string | null) => text(sent) || null

/** All plans of one customer. */
const readCustomer = record({
  phoneNum: text,
  sex: text,
  customerUserId: text,
  updateTime: text,
  createTime: text,
  userName,
  /** Linked with a friend of the advisor. */
  isRelation: flag,
  /** One record, whatever its name says. */
  plansInsuranceList: optional(readSecurityPlan),
  plansChildrenList: list(readPlan),
  plansPensionList: list(readPlan),
  plansWealthList: list(readPlan),
})
export type PlanCustomerDetail = ReturnType<typeof readCustomer>

export const requestPlanDetail = async (params: { customerId: string }) =>
  readCustomer(await requestRecord('/vq/history/planDetail', params))

/** A customer with the state of each kind of plan. */
const readHistory = record({
  customerId: text,
  phoneNum: text,
  lastUpdateTime: text,
  userName,
  isRelation: flag,
  planTypeList: list(record({ planTypeName: text, status: text })),
})
export type HistoryPlanRow = ReturnType<typeof readHistory>

export const requestHistoryPlans = (
  params: { queryText: string; userId: string; splitType: '1' | '2' },
  page: ListPage<HistoryPlanRow>,
) =>
  requestKeptList(
    {
      path: '/vq/history/plan',
      params: { pageNo: String(page.pageToLoad), pageSize: String(page.pageSize), ...params },
      formatOnSuccessParams: ({ data }: { data?: object | null }) => paged(readHistory)(data),
    },
    page,
  )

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
