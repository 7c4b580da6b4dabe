import { readFigure } from '@/platform/money'
import { type Figures, type Reply, readFigures, readTexts, type Texts } from './requestData'

// Accident, medical, critical illness and term life. Amounts are in yuan, rates fractions.
const assures = ['accidentAssure', 'medicalAssure', 'criticalAssure', 'lifeAssure'] as const
const premiums = ['accidentPremium', 'medicalPremium', 'criticalPremium', 'lifePremium'] as const
const gaps = [
  'accidentOutInsuranceGap',
  'medicalOutInsuranceGap',
  'criticalOutInsuranceGap',
  'lifeOutInsuranceGap',
] as const
const purchases = ['accidentAssurePur', 'medicalAssurePur', 'criticalAssurePur', 'lifeAssurePur'] as const
const rates = ['accidentAssureRate', 'medicalAssureRate', 'criticalAssureRate', 'lifeAssureRate'] as const
const exists = ['existsAccidentAssure', 'existsMedicalAssure', 'existsCriticalAssure', 'existsLifeAssure'] as const

const member = ['memberId', 'memberType', 'memberTypeName', 'memberName'] as const
const memberTexts = [...member, 'memberSex', 'birthday', 'socialInsurance'] as const
const memberFigures = [...assures, ...premiums] as const

/**
 * Somebody of the friend's family, `memberType` "0" being the friend. Sex: "0" female, "1" male; `socialInsurance` "1"
 * has some. The figures are what the member is covered with already.
 */
export type InsurancePlanMember = Texts<(typeof memberTexts)[number]> & Figures<(typeof memberFigures)[number]>

const incomeTexts = ['incomeName', 'orderNum'] as const
export type OtherIncomeItem = Texts<(typeof incomeTexts)[number]> & Figures<'incomeAmount'>

const overviewFigures = [
  'outInsuranceAmount',
  'outInsuranceGap',
  'outInsuranceRate',
  'outInsuranceCostYear',
  'changedOutInsuranceCostYear',
  'existsPremium',
  'surplusPremium',
  'familyIncome',
  ...gaps,
  ...purchases,
  ...rates,
] as const
/**
 * The family's need of cover, what it has and what the plan buys. `outInsuranceCostYear` is the suggested yearly
 * premium, `changedOutInsuranceCostYear` the one that the advisor chose instead.
 */
export type GuaranteeOverview = Figures<(typeof overviewFigures)[number]>

const configFigures = [
  ...assures,
  ...exists,
  ...gaps,
  ...purchases,
  'inMedicalCost',
  'socialInsuranceAmount',
  'inComeLost',
  'inComeRatio',
] as const
/** A member's need of cover ("accidentAssure"), what exists of it, and the gap. */
export type MemberInsuranceConfig = Texts<(typeof member)[number]> & Figures<(typeof configFigures)[number]>

const assignTexts = ['memberType', 'memberTypeName'] as const
const assignFigures = ['outInsuranceCostYear', 'outInsuranceCostYearPercent'] as const
export type MemberPremiumAssign = Texts<(typeof assignTexts)[number]> & Figures<(typeof assignFigures)[number]>

const offerTexts = [
  'productId',
  'programmeId',
  'planProgrammeId',
  'productType',
  'productTypeName',
  'productName',
  'productProgram',
  'guaranteeDeadline',
  'guaranteeDeadlineName',
  'paymentDeadline',
  'paymentDeadlineName',
  'programmeUrl',
  'productSourceType',
] as const
const offerFigures = ['insuranceAmount', 'actualPremium'] as const
/**
 * `productType` counts the kinds from "1". `planProgrammeId` is the plan's entry that the product fills. With
 * `productSourceType` "2" the page wants nothing added to its address.
 */
export type InsuranceProductOffer = Texts<(typeof offerTexts)[number]> & Figures<(typeof offerFigures)[number]>

const programmeTexts = [
  'memberId',
  'memberType',
  'memberTypeName',
  'memberSex',
  'memberAge',
  'socialInsurance',
] as const
export type MemberInsuranceProgramme = Texts<(typeof programmeTexts)[number]> & {
  insuranceProductList: InsuranceProductOffer[]
}

const planTexts = [
  'customerId',
  'insurancePlanId',
  'currentNode',
  'existsPlan',
  'inIncomeLost',
  'inYearLimit',
  'mortgageYearLimit',
  'carLoanYearLimit',
  'parentSupportYearLimit',
  'inEduLevelType',
  'realizableAssetsIncludeAssure',
  'outLifeStageNew',
] as const
const planFigures = [
  'inYearIncomeMe',
  'inYearIncomeMate',
  'inMonthLivingCost',
  'inMonthMortgage',
  'inMonthCarLoan',
  'inOtherDebt',
  'inParentSupport',
  'inEduCost',
  'realizableAssets',
  'familyPremiumBudget',
  'inTotalLivingCost',
  'inTotalParentSupport',
  'inDebt',
  'inPettyMoney',
] as const

/**
 * A friend's security plan: the answers of the questionnaire, then what the server made of them. `currentNode` is the
 * last part that was answered, "5" a complete plan; `existsPlan` "0" tells that the plan was deleted.
 */
export type InsurancePlanDetail = Texts<(typeof planTexts)[number]> &
  Figures<(typeof planFigures)[number]> & {
    memberList: InsurancePlanMember[]
    insuranceIncomeList: OtherIncomeItem[]
    guaranteeOverview: GuaranteeOverview | null
    insuranceConfigList: MemberInsuranceConfig[]
    insuranceAssignList: MemberPremiumAssign[]
    insuranceProgrammeList: MemberInsuranceProgramme[]
  }

export type MemberReply = Reply<keyof InsurancePlanMember>
export type OfferReply = Reply<keyof InsuranceProductOffer>
export type SecurityPlanReply = Reply<(typeof planTexts)[number] | (typeof planFigures)[number]> & {
  memberList?: MemberReply[] | null
  insuranceIncomeList?: Reply<keyof OtherIncomeItem>[] | null
  guaranteeOverview?: Reply<keyof GuaranteeOverview> | null
  insuranceConfigList?: Reply<keyof MemberInsuranceConfig>[] | null
  insuranceAssignList?: Reply<keyof MemberPremiumAssign>[] | null
  insuranceProgrammeList?:
    | (Reply<(typeof programmeTexts)[number]> & { insuranceProductList?: OfferReply[] | null })[]
    | null
}

export const toMember = (row: MemberReply): InsurancePlanMember => ({
  ...readTexts(row, memberTexts),
  ...readFigures(row, memberFigures),
})
export const toOffer = (row: OfferReply): InsuranceProductOffer => ({
  ...readTexts(row, offerTexts),
  ...readFigures(row, offerFigures),
})

export const toSecurityPlan = (reply: SecurityPlanReply): InsurancePlanDetail => ({
  ...readTexts(reply, planTexts),
  ...readFigures(reply, planFigures),
  memberList: (reply.memberList ?? []).map(toMember),
  insuranceIncomeList: (reply.insuranceIncomeList ?? []).map((row) => ({
    ...readTexts(row, incomeTexts),
    incomeAmount: readFigure(row.incomeAmount),
  })),
  guaranteeOverview: reply.guaranteeOverview ? readFigures(reply.guaranteeOverview, overviewFigures) : null,
  insuranceConfigList: (reply.insuranceConfigList ?? []).map((row) => ({
    ...readTexts(row, member),
    ...readFigures(row, configFigures),
  })),
  insuranceAssignList: (reply.insuranceAssignList ?? []).map((row) => ({
    ...readTexts(row, assignTexts),
    ...readFigures(row, assignFigures),
  })),
  insuranceProgrammeList: (reply.insuranceProgrammeList ?? []).map((row) => ({
    ...readTexts(row, programmeTexts),
    insuranceProductList: (row.insuranceProductList ?? []).map(toOffer),
  })),
})
