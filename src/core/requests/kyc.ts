import { readFigure } from '@/platform/money'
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
import { type Reply, readTexts, requestData } from './requestData'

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

/**
 * What the server keeps of the nine steps. A part that it doesn't send is left out, since the app's own copy then stays.
 * `membersPersion` are the pensions.
 */
export type KycSettingDetail = {
  /** The order that the first step has made or kept. */
  orderId: string
  kycSettingStep: number | null
  familyMembers?: KycFamilyMember[]
  incomeAndExpenses?: FamilyBudgetRow[]
  debt?: CustomerAssetsDebt
  membersInsurance?: MemberInsuranceEntry[]
  childrenEducation?: ChildrenEducationInfo
  membersPersion?: MemberPensionPlan[]
  targetPlans?: TargetPlan[]
  priority?: PlanPriority[]
}

type Saved = Omit<KycSettingDetail, 'orderId' | 'kycSettingStep' | 'debt' | 'familyMembers'>
type AnswersReply = { [part in keyof Saved]?: Saved[part] | null } & {
  orderId?: string | number | null
  order?: Reply<'kycSettingStep'> | null
  familyMembers?: Reply<keyof KycFamilyMember>[] | null
  debt?: { assetsList?: BalanceSheetRow[] | null; debtsList?: BalanceSheetRow[] | null } | null
}

/** Rows keep members that the app doesn't know, which go back to the server with them. */
function toAnswers(reply: AnswersReply | null): KycSettingDetail {
  const { orderId, order, familyMembers, debt, ...saved } = reply ?? {}
  return {
    ...(Object.fromEntries(Object.entries(saved).filter(([, part]) => part)) as Saved),
    orderId: String(orderId ?? ''),
    kycSettingStep: readFigure(order?.kycSettingStep),
    ...(familyMembers && { familyMembers: familyMembers.map(toMember) }),
    ...(debt && { debt: { ...debt, assetsList: debt.assetsList ?? [], debtsList: debt.debtsList ?? [] } }),
  }
}

const memberTexts = ['memberId', 'memberName', 'memberSex', 'memberType', 'memberAge'] as const
const toMember = (row: Reply<keyof KycFamilyMember>): KycFamilyMember => ({
  ...row,
  ...readTexts(row, memberTexts),
  workStatus: row.workStatus ? String(row.workStatus) : null,
})

/** Resolves with what the server keeps of the step. */
export const generateKYCSettingStep = async (params: KycSettingStep) =>
  toAnswers(await requestData<AnswersReply>('/zjwz/kyc/addKycSetting', params))

export const requestKYCSettingDetail = async (params: { orderId: string; step?: string }) =>
  toAnswers(await requestData<AnswersReply>('/zjwz/kyc/getKycSetting', params))

export async function requestCustomerFamilyInfo(params: { orderId: string }): Promise<KycFamilyMember[]> {
  const members = await requestData<Reply<keyof KycFamilyMember>[]>('/zjwz/kyc/getFamilyMembers', params)
  return (members ?? []).map(toMember)
}
