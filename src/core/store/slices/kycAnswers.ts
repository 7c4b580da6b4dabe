/**
 * The answers of an expert order's KYC questionnaire: what the server has saved, with every edit made since. Members
 * that the app doesn't know go back to the server as they came.
 */
export type KycFamilyMember = {
  memberId: string
  memberName: string
  /** "0" female, "1" male. */
  memberSex: string
  /** The family role as text, "0" being the customer. */
  memberType: string
  memberAge: string
  workStatus: string | null
}

export type FamilyBudgetRow = {
  id?: string | number
  name: string
  /** 万元 a year, as typed. */
  money: string
  continueYears: string
}

export type BalanceSheetRow = {
  id?: string | number
  /** "0" asset, "1" debt. */
  type: string
  name: string
  /** 万元 as typed; for a debt the repayment of a year. */
  money: string
  /** "1" without an end, "2" for `expireYear` years. */
  expireType: string
  expireYear: string
}

export type CustomerAssetsDebt = {
  assetsList: BalanceSheetRow[]
  debtsList: BalanceSheetRow[]
  [member: string]: unknown
}

export type InsuranceProduct = {
  id?: string | number
  productName?: string
  /** Cover in 万元, premium in 元, both as typed. */
  premiumCoverage?: string | number
  premiumAmount?: string | number
  [member: string]: unknown
}

export type MemberInsuranceEntry = {
  memberId: string
  insurances: InsuranceKind[]
}

export type InsuranceKind = { insuranceType: string; insuranceName: string; products: InsuranceProduct[] }

export type EducationStageEntry = {
  /** What the server calls a level at a kind of school. */
  educationId: string
  /** "1" to "6", rising with the level. */
  eduLevelType: string
  eduLevelName: string
  eduLocationType: string
  eduLocationName: string
  /** Yuan a year. */
  forecastAmount: string
}

export type EducationPlanSettings = {
  /** A whole percentage. */
  incomeIncreaseRate?: string
  incomeIncreaseYears?: string
  /** "1" more children are wanted. */
  moreChildren?: string
  childrenCount?: string
  otherChildrenProject?: string
}

export type MemberEducation = { memberId: string; educationStage: EducationStageEntry[] }

export type ChildrenEducationInfo = {
  education?: EducationPlanSettings
  membersEducation: MemberEducation[]
}

export type MemberPensionPlan = {
  id?: string | number
  memberId: string
  planMonthCost?: string
  planRetireAge?: string
  planYears?: string
  planPayBack?: string
}

export type TargetPlan = {
  id?: string | number
  /** "1" car, "2" house, "3" wish. */
  targetType?: string
  targetName?: string
  targetYears?: string | number
  budgetMoney?: string | number
  /** "2" by instalments, anything else at once. */
  payType?: string
  payStageRate?: string | number
  orderId?: number
}

export type PlanPriority = {
  id?: string | number
  priority: string | number
  priorityType: string
  priorityName: string
  relationId?: string | number
}
