import { pickBy } from 'es-toolkit/object/pickBy'
import type {
  BalanceSheetRow,
  ChildrenEducationInfo,
  CustomerAssetsDebt,
  FamilyBudgetRow,
  KycFamilyMember,
  MemberInsuranceEntry,
  MemberPensionPlan,
  PlanPriority,
  TargetPlan,
} from '../store/slices/kycAnswers'
import { figure, list, type Reply, record, requestData, text } from './requestData'

/** One step of the questionnaire; every list or record in it travels as JSON text. */
export type KycSettingStep = { orderId: string } & (
  | { step: '1'; customerId: string; customerName: string; customerSex: string; memberTypes: string }
  | { step: '2'; familyMembers: string }
  | { step: '3'; incomeAndExpenses: string }
  | { step: '4'; balanceSheet: string }
  | { step: '5'; membersInsurance: string }
  | {
      step: '6'
      incomeIncreaseRate: string
      incomeIncreaseYears: string
      moreChildren: string
      childrenCount: string
      otherChildrenProject: string
      education: string
    }
  | { step: '7'; membersPersion: string }
  | { step: '8'; targetPlans: string }
  | { step: '9'; priority: string }
)

/** The answers that the server keeps. A part that it doesn't send is left out, since the app's own copy then stays. */
export type KycSettingDetail = {
  /** The order that the first step has made or kept. */
  orderId: string
  kycSettingStep: number | null
  familyMembers?: KycFamilyMember[]
  incomeAndExpenses?: FamilyBudgetRow[]
  debt?: CustomerAssetsDebt
  membersInsurance?: MemberInsuranceEntry[]
  childrenEducation?: ChildrenEducationInfo
  /** The pensions. */
  membersPersion?: MemberPensionPlan[]
  targetPlans?: TargetPlan[]
  priority?: PlanPriority[]
}

type Saved = Omit<KycSettingDetail, 'orderId' | 'kycSettingStep'>
type Sent<Row> = { [member in keyof Row]?: Row[member] | null }
type AnswersReply = {
  orderId?: string | number | null
  order?: Reply<'kycSettingStep'> | null
  familyMembers?: Sent<KycFamilyMember>[] | null
  incomeAndExpenses?: FamilyBudgetRow[] | null
  debt?: Sent<CustomerAssetsDebt> | null
  membersInsurance?: Sent<MemberInsuranceEntry>[] | null
  childrenEducation?: Sent<ChildrenEducationInfo> | null
  /** Members without a plan may leave an empty place. */
  membersPersion?: (MemberPensionPlan | null)[] | null
  targetPlans?: TargetPlan[] | null
  priority?: PlanPriority[] | null
}

function toAnswers(reply: AnswersReply | null): KycSettingDetail {
  const { orderId, order, priority, debt, childrenEducation, ...lists } = reply ?? {}
  const { familyMembers, incomeAndExpenses, membersInsurance, membersPersion, targetPlans } = lists
  const saved: Saved = {
    familyMembers: familyMembers?.map(toMember),
    incomeAndExpenses: incomeAndExpenses?.map((row) => withTexts(row, ['name', 'money', 'continueYears'])),
    debt: debt ? toDebt(debt) : undefined,
    membersInsurance: membersInsurance?.map(toInsurances),
    childrenEducation: childrenEducation ? toEducation(childrenEducation) : undefined,
    membersPersion: membersPersion?.filter((plan) => plan !== null).map((plan) => withTexts(plan, pensionTexts)),
    targetPlans: targetPlans?.map((plan) => withTexts(plan, ['targetType', 'targetName', 'payType'])),
    priority: priority ?? undefined,
  }
  return {
    ...(Object.fromEntries(Object.entries(saved).filter(([, part]) => part)) as Saved),
    orderId: text(orderId),
    kycSettingStep: figure(order?.kycSettingStep),
  }
}

/** Without the answers that were never given, for which the server says null. */
const given = <Row extends object>(row: Row) => pickBy(row, (answer) => answer !== null) as Row

/** Codes and amounts as texts, which is how they go back. */
const withTexts = <Row extends object>(row: Row, names: readonly (keyof Row)[]): Row => ({
  ...given(row),
  ...Object.fromEntries(names.filter((name) => row[name] !== undefined).map((name) => [name, String(row[name] ?? '')])),
})

const pensionTexts = ['memberId', 'planMonthCost', 'planRetireAge', 'planYears', 'planPayBack'] as const
const settingTexts = [
  'incomeIncreaseRate',
  'incomeIncreaseYears',
  'moreChildren',
  'childrenCount',
  'otherChildrenProject',
] as const
const stageTexts = ['educationId', 'eduLevelType', 'eduLocationType', 'forecastAmount'] as const

function toDebt({ assetsList, debtsList, ...others }: Sent<CustomerAssetsDebt>): CustomerAssetsDebt {
  const read = (rows: BalanceSheetRow[] | null | undefined) =>
    (rows ?? []).map((row) => withTexts(row, ['type', 'name', 'money', 'expireType', 'expireYear']))
  return { ...others, assetsList: read(assetsList), debtsList: read(debtsList) }
}

const toInsurances = ({ memberId, insurances }: Sent<MemberInsuranceEntry>): MemberInsuranceEntry => ({
  memberId: text(memberId),
  insurances: (insurances ?? []).map((kind) => ({ ...kind, products: (kind.products ?? []).map(given) })),
})

const toEducation = ({ education, membersEducation }: Sent<ChildrenEducationInfo>): ChildrenEducationInfo => ({
  ...(education && { education: withTexts(given(education), settingTexts) }),
  membersEducation: (membersEducation ?? []).map(({ memberId, educationStage }) => ({
    memberId: String(memberId),
    educationStage: (educationStage ?? []).map((stage) => withTexts(stage, stageTexts)),
  })),
})

const readMember = record({
  memberId: text,
  memberName: text,
  memberSex: text,
  memberType: text,
  memberAge: text,
  workStatus: (sent: unknown) => (sent ? String(sent) : null),
})
const toMember = (row: Sent<KycFamilyMember>): KycFamilyMember => ({ ...row, ...readMember(row) })

/** Resolves with the answers that the server keeps of the step. */
export const generateKYCSettingStep = async (params: KycSettingStep) =>
  toAnswers(await requestData<AnswersReply>('/zjwz/kyc/addKycSetting', params))

export const requestKYCSettingDetail = async (params: { orderId: string; step?: string }) =>
  toAnswers(await requestData<AnswersReply>('/zjwz/kyc/getKycSetting', params))

export const requestCustomerFamilyInfo = async (params: { orderId: string }) =>
  list(toMember)(await requestData('/zjwz/kyc/getFamilyMembers', params))
