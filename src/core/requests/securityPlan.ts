import { figure, list, optional, record, text } from './requestData'

// Accident, medical, critical illness and term life. Amounts are in yuan, rates fractions.
const cover = { accidentAssure: figure, medicalAssure: figure, criticalAssure: figure, lifeAssure: figure }
const gaps = {
  accidentOutInsuranceGap: figure,
  medicalOutInsuranceGap: figure,
  criticalOutInsuranceGap: figure,
  lifeOutInsuranceGap: figure,
}
const purchases = {
  accidentAssurePur: figure,
  medicalAssurePur: figure,
  criticalAssurePur: figure,
  lifeAssurePur: figure,
}

/** One of the friend's family, with the cover that exists already. */
export const toMember = record({
  memberId: text,
  /** "0" is the friend. */
  memberType: text,
  memberTypeName: text,
  memberName: text,
  /** "0" female, "1" male. */
  memberSex: text,
  birthday: text,
  /** "1" with social insurance. */
  socialInsurance: text,
  ...cover,
  accidentPremium: figure,
  medicalPremium: figure,
  criticalPremium: figure,
  lifePremium: figure,
})
export type InsurancePlanMember = ReturnType<typeof toMember>

const readIncome = record({ incomeName: text, orderNum: text, incomeAmount: figure })
export type OtherIncomeItem = ReturnType<typeof readIncome>

/** The cover that the family needs, has, and gets by the plan. */
const readOverview = record({
  outInsuranceAmount: figure,
  outInsuranceGap: figure,
  outInsuranceRate: figure,
  /** The suggested yearly premium. */
  outInsuranceCostYear: figure,
  /** The yearly premium that the advisor chose instead. */
  changedOutInsuranceCostYear: figure,
  existsPremium: figure,
  surplusPremium: figure,
  familyIncome: figure,
  ...gaps,
  ...purchases,
  accidentAssureRate: figure,
  medicalAssureRate: figure,
  criticalAssureRate: figure,
  lifeAssureRate: figure,
})
export type GuaranteeOverview = ReturnType<typeof readOverview>

/** The cover that a member needs ("accidentAssure"), has and lacks. */
const readConfig = record({
  memberId: text,
  memberType: text,
  memberTypeName: text,
  memberName: text,
  ...cover,
  existsAccidentAssure: figure,
  existsMedicalAssure: figure,
  existsCriticalAssure: figure,
  existsLifeAssure: figure,
  ...gaps,
  ...purchases,
  inMedicalCost: figure,
  socialInsuranceAmount: figure,
  inComeLost: figure,
  inComeRatio: figure,
})
export type MemberInsuranceConfig = ReturnType<typeof readConfig>

const readAssign = record({
  memberType: text,
  memberTypeName: text,
  outInsuranceCostYear: figure,
  outInsuranceCostYearPercent: figure,
})
export type MemberPremiumAssign = ReturnType<typeof readAssign>

export const toOffer = record({
  productId: text,
  programmeId: text,
  /** The plan's entry that the product fills. */
  planProgrammeId: text,
  /** Counts the kinds from "1". */
  productType: text,
  productTypeName: text,
  productName: text,
  productProgram: text,
  guaranteeDeadline: text,
  guaranteeDeadlineName: text,
  paymentDeadline: text,
  paymentDeadlineName: text,
  programmeUrl: text,
  /** With "2" the page wants nothing added to its address. */
  productSourceType: text,
  insuranceAmount: figure,
  actualPremium: figure,
})
export type InsuranceProductOffer = ReturnType<typeof toOffer>

const readProgramme = record({
  memberId: text,
  memberType: text,
  memberTypeName: text,
  memberSex: text,
  memberAge: text,
  socialInsurance: text,
  insuranceProductList: list(toOffer),
})
export type MemberInsuranceProgramme = ReturnType<typeof readProgramme>

/** A friend's security plan: the answers of the questionnaire, then the server's results. */
export const toSecurityPlan = record({
  customerId: text,
  insurancePlanId: text,
  /** The last part that was answered; "5" is a complete plan. */
  currentNode: text,
  /** "0": the plan was deleted. */
  existsPlan: text,
  inIncomeLost: text,
  inYearLimit: text,
  mortgageYearLimit: text,
  carLoanYearLimit: text,
  parentSupportYearLimit: text,
  inEduLevelType: text,
  realizableAssetsIncludeAssure: text,
  outLifeStageNew: text,
  inYearIncomeMe: figure,
  inYearIncomeMate: figure,
  inMonthLivingCost: figure,
  inMonthMortgage: figure,
  inMonthCarLoan: figure,
  inOtherDebt: figure,
  inParentSupport: figure,
  inEduCost: figure,
  realizableAssets: figure,
  familyPremiumBudget: figure,
  inTotalLivingCost: figure,
  inTotalParentSupport: figure,
  inDebt: figure,
  inPettyMoney: figure,
  memberList: list(toMember),
  insuranceIncomeList: list(readIncome),
  guaranteeOverview: optional(readOverview),
  insuranceConfigList: list(readConfig),
  insuranceAssignList: list(readAssign),
  insuranceProgrammeList: list(readProgramme),
})
export type InsurancePlanDetail = ReturnType<typeof toSecurityPlan>
