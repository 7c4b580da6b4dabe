import type { Figure } from '@/platform/money'
import type { FormParams } from '../http/formBody'
import { requestData } from './requestData'

type Id = string | number
type Text = string | null
/** Amounts in yuan. */
type Kind = 'accident' | 'medical' | 'critical' | 'life'
type PerKind<Suffix extends string> = { [Name in `${Kind}${Suffix}`]?: Figure }

export type InsurancePlanMember = PerKind<'Assure' | 'Premium'> & {
  memberId: Id
  /** The role in the family, "0" being the friend. */
  memberType: string
  memberTypeName?: string
  memberName?: Text
  /** "0" female, "1" male. */
  memberSex?: Text
  /** "YYYY-MM-DD". */
  birthday?: Text
  /** "1" has social insurance, "0" has none. */
  socialInsurance?: Text
}

export type OtherIncomeItem = { incomeName: string; incomeAmount: Figure; orderNum: string }

/** The family's need of cover, what it has and what the plan buys. Rates are fractions. */
export type GuaranteeOverview = PerKind<'OutInsuranceGap' | 'AssurePur' | 'AssureRate'> & {
  outInsuranceAmount?: Figure
  outInsuranceGap?: Figure
  outInsuranceRate?: Figure
  /** The yearly premium that is suggested, and the one the advisor chose instead. */
  outInsuranceCostYear?: Figure
  changedOutInsuranceCostYear?: Figure
  existsPremium?: Figure
  surplusPremium?: Figure
  familyIncome?: Figure
}

/** A member's need of cover ("accidentAssure"), what exists of it, and the gap. */
export type MemberInsuranceConfig = PerKind<'Assure' | 'OutInsuranceGap' | 'AssurePur'> & {
  memberId: Id
  memberType: string
  memberTypeName?: string
  memberName?: Text
  existsAccidentAssure?: Figure
  existsMedicalAssure?: Figure
  existsCriticalAssure?: Figure
  existsLifeAssure?: Figure
  inMedicalCost?: Figure
  socialInsuranceAmount?: Figure
  inComeLost?: Figure
  inComeRatio?: Figure
}

export type MemberPremiumAssign = {
  memberType: string
  memberTypeName?: string
  outInsuranceCostYear?: Figure
  outInsuranceCostYearPercent?: Figure
}

export type InsuranceProductOffer = {
  productId: Id
  programmeId: Id
  planProgrammeId?: Id
  /** "1" accident, "2" medical, "3" critical illness, "4" term life. */
  productType: string
  productTypeName?: string
  productName: string
  productProgram?: Text
  insuranceAmount?: Figure
  actualPremium?: Figure
  guaranteeDeadline?: Text
  guaranteeDeadlineName?: Text
  paymentDeadline?: Text
  paymentDeadlineName?: Text
  programmeUrl?: Text
  /** "2": the page wants nothing added to its address. */
  productSourceType?: Text
}

export type MemberInsuranceProgramme = {
  memberId: Id
  memberType: string
  memberTypeName?: string
  memberSex?: Text
  memberAge?: Figure
  socialInsurance?: Text
  insuranceProductList?: InsuranceProductOffer[] | null
}

/** A friend's security plan: the answers of the questionnaire, then what the server made of them. */
export type InsurancePlanDetail = {
  customerId: Id
  insurancePlanId: Id
  /** The last part that was answered; "5" is a complete plan. */
  currentNode?: Text
  /** "0": the plan was deleted. */
  existsPlan?: Text
  memberList?: InsurancePlanMember[] | null

  inYearIncomeMe?: Figure
  inYearIncomeMate?: Figure
  insuranceIncomeList?: OtherIncomeItem[] | null
  inMonthLivingCost?: Figure
  inIncomeLost?: Text
  inYearLimit?: Text
  inMonthMortgage?: Figure
  mortgageYearLimit?: Text
  inMonthCarLoan?: Figure
  carLoanYearLimit?: Text
  inOtherDebt?: Figure
  inParentSupport?: Figure
  parentSupportYearLimit?: Text
  inEduLevelType?: Text
  inEduCost?: Figure
  realizableAssets?: Figure
  realizableAssetsIncludeAssure?: Text

  outLifeStageNew?: Text
  familyPremiumBudget?: Figure
  guaranteeOverview?: GuaranteeOverview | null
  insuranceConfigList?: MemberInsuranceConfig[] | null
  insuranceAssignList?: MemberPremiumAssign[] | null
  insuranceProgrammeList?: MemberInsuranceProgramme[] | null
  inTotalLivingCost?: Figure
  inTotalParentSupport?: Figure
  inDebt?: Figure
  inPettyMoney?: Figure
}

const ask = <Data>(operation: string, params: FormParams) => requestData<Data>(`/vq/insurance/${operation}`, params)

export const requestInsurancePlanDetail = (params: { customerId: string }) =>
  ask<InsurancePlanDetail>('findPlanByCustomerId', params)

/** In the five parts of the questionnaire every list travels as JSON text. */
type PlanPart = { customerId: string; insurancePlanId: string }

export const generateSecurityProgrammerStepOne = (params: {
  customerId: string
  userName: string
  sex: string
  customerMembers: string
}) =>
  ask<{ customerId: Id; insurancePlanId: Id; memberList?: InsurancePlanMember[] | null }>('generateProgramme01', params)

export const generateSecurityProgrammerStepTwo = (params: PlanPart & { customerMembers: string }) =>
  ask<{ hasMate?: Text; customerMembers?: InsurancePlanMember[] | null }>('generateProgramme02', params)

export const generateSecurityProgrammerStepThree = (params: PlanPart & { customerMembers: string }) =>
  ask('generateProgramme03', params)

export const generateSecurityProgrammerStepFour = (
  params: PlanPart & {
    inYearIncomeMe: string
    inYearIncomeMate: string
    inMonthLivingCost: string
    inYearLimit: string
    inIncomeLost: string
    insuranceIncomes: string
  },
) => ask('generateProgramme04', params)

export const generateSecurityProgrammerStepFive = (
  params: PlanPart & {
    inMonthMortgage: string
    mortgageYearLimit: string
    inMonthCarLoan: string
    carLoanYearLimit: string
    inOtherDebt: string
    inParentSupport: string
    parentSupportYearLimit: string
    inEduLevelType: string
    inEduCost: string
    realizableAssets: string
    realizableAssetsIncludeAssure: string
    /** Sent when the existing cover was completed. */
    customerMembers?: string
    /** Sent when the advisor chose another premium. */
    changedOutInsuranceCostYear?: string
  },
) => ask<InsurancePlanDetail>('generateProgramme05', params)

export const requestChangeProductList = (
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
) => ask<{ insuranceProgrammeList?: InsuranceProductOffer[] | null }>('changeProduct', params)

export const insurancePlanChangeProduct = (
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
) => ask('selectedProduct', params)

export const deleteInsurancePlan = (params: { insurancePlanId: string }) => ask('deletePlan', params)
