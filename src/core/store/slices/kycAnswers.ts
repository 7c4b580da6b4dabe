/**
 * The answers of an expert order's KYC questionnaire: the saved ones with all edits made since. Half-filled pages stay
 * on the phone when the app is updated, so a new member must be optional.
 */
export type KycFamilyMember = {
  memberId: string
  memberName: string
  /** "0" for female, "1" for male. */
  memberSex: string
  /** The number of the family role as text. "0" is the customer. */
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
  /** "0" for an asset, "1" for a debt. */
  type: string
  name: string
  /** 万元, as typed. For a debt, this is the yearly repayment. */
  money: string
  /** "1" for no end, "2" for an end after `expireYear` years. */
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
  /** The server's id for a combination of level and kind of school. */
  educationId: string
  /** "1" to "6", from the lowest level to the highest. */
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
  /** "1" if the family wants more children. */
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
  /** "1" for a car, "2" for a house, "3" for a wish. */
  targetType?: string
  targetName?: string
  targetYears?: string | number
  budgetMoney?: string | number
  /** "2" for instalments, anything else for a single payment. */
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
