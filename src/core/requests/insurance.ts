import { NETWORK_BUSYNESS } from '../http/errors'
import { flag, list, optional, record, requestData, requestRecord, text } from './requestData'
import { toMember, toOffer, toSecurityPlan } from './securityPlan'

const path = (operation: string) => `/vq/insurance/${operation}`

/** Null for a friend without a security plan. */
export const requestInsurancePlanDetail = async (params: { customerId: string }) =>
  optional(toSecurityPlan)(await requestData(path('findPlanByCustomerId'), params))

/** In the five parts of the questionnaire every list travels as JSON text. */
type PlanPart = { customerId: string; insurancePlanId: string }

const readStarted = record({ customerId: text, insurancePlanId: text, memberList: list(toMember) })

export async function generateSecurityProgrammerStepOne(params: {
  customerId: string
  userName: string
  sex: string
  customerMembers: string
}) {
  return readStarted(await requestRecord(path('generateProgramme01'), params))
}

const readFamily = record({ hasMate: flag, customerMembers: list(toMember) })

export const generateSecurityProgrammerStepTwo = async (params: PlanPart & { customerMembers: string }) =>
  readFamily(await requestRecord(path('generateProgramme02'), params))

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
) {
  return toSecurityPlan(await requestRecord(path('generateProgramme05'), params))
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
) {
  type Offers = { insuranceProgrammeList?: unknown[] | null }
  const { insuranceProgrammeList } = await requestRecord<Offers>(path('changeProduct'), params)
  // No list at all is a failure; an empty one tells that there is nothing else.
  if (!insuranceProgrammeList) throw new Error(NETWORK_BUSYNESS)
  return list(toOffer)(insuranceProgrammeList)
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
