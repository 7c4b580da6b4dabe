import { readFigure } from '@/platform/money'
import { NETWORK_BUSYNESS } from '../http/errors'
import { type Reply, readTexts, requestData, requestRecord } from './requestData'
import {
  type InsurancePlanDetail,
  type InsuranceProductOffer,
  type MemberReply,
  type OfferReply,
  type SecurityPlanReply,
  toMember,
  toOffer,
  toSecurityPlan,
} from './securityPlan'

const path = (operation: string) => `/vq/insurance/${operation}`

/** Null for a friend without a security plan. */
export async function requestInsurancePlanDetail(params: { customerId: string }): Promise<InsurancePlanDetail | null> {
  const plan = await requestData<SecurityPlanReply>(path('findPlanByCustomerId'), params)
  return plan && toSecurityPlan(plan)
}

/** In the five parts of the questionnaire every list travels as JSON text. */
type PlanPart = { customerId: string; insurancePlanId: string }

export async function generateSecurityProgrammerStepOne(params: {
  customerId: string
  userName: string
  sex: string
  customerMembers: string
}) {
  type Started = Reply<keyof PlanPart> & { memberList?: MemberReply[] | null }
  const reply = await requestRecord<Started>(path('generateProgramme01'), params)
  return {
    ...readTexts(reply, ['customerId', 'insurancePlanId']),
    memberList: (reply.memberList ?? []).map(toMember),
  }
}

export async function generateSecurityProgrammerStepTwo(params: PlanPart & { customerMembers: string }) {
  type Family = Reply<'hasMate'> & { customerMembers?: MemberReply[] | null }
  const reply = await requestRecord<Family>(path('generateProgramme02'), params)
  return { hasMate: readFigure(reply.hasMate) === 1, customerMembers: (reply.customerMembers ?? []).map(toMember) }
}

export function generateSecurityProgrammerStepThree(params: PlanPart & { customerMembers: string }) {
  return requestData(path('generateProgramme03'), params)
}

export function generateSecurityProgrammerStepFour(
  params: PlanPart & {
    inYearIncomeMe: string
    inYearIncomeMate: string
    inMonthLivingCost: string
    inYearLimit: string
    inIncomeLost: string
    insuranceIncomes: string
  },
) {
  return requestData(path('generateProgramme04'), params)
}

export async function generateSecurityProgrammerStepFive(
  params: PlanPart & {
    inMonthMortgage: string
    mortgageYearLimit: string
    inMonthCarLoan: string
    carLoanYearLimit: string
    inOtherDebt: string
    inParentSupport: string
    parentSupportYearLimit: string
    inEduLevelType?: string
    inEduCost: string
    realizableAssets?: string
    realizableAssetsIncludeAssure?: string
    /** Sent when the existing cover was completed. */
    customerMembers?: string
    /** Sent when the advisor chose another premium. */
    changedOutInsuranceCostYear?: string
  },
): Promise<InsurancePlanDetail> {
  return toSecurityPlan(await requestRecord<SecurityPlanReply>(path('generateProgramme05'), params))
}

/** The products that could take another's place. */
export async function requestChangeProductList(
  params: PlanPart & {
    productType: string
    productId: string
    programmeId: string
    memberId: string
    memberSex: string
    memberAge: string
    memberType: string
    socialInsurance: string
    assureAmount: string
  },
): Promise<InsuranceProductOffer[]> {
  type Offers = { insuranceProgrammeList?: OfferReply[] | null }
  const { insuranceProgrammeList } = await requestRecord<Offers>(path('changeProduct'), params)
  // No list at all is a failure; an empty one tells that there is nothing else.
  if (!insuranceProgrammeList) throw new Error(NETWORK_BUSYNESS)
  return insuranceProgrammeList.map(toOffer)
}

export function insurancePlanChangeProduct(
  params: PlanPart & {
    memberId: string
    productId: string
    programmeId: string
    /** The entry of the plan that takes the product. */
    planProgrammeId: string
    insuranceAmount: string
    actualPremium: string
    guaranteeDeadline: string
    paymentDeadline: string
  },
) {
  return requestData(path('selectedProduct'), params)
}
