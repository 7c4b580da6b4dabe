import type { Figure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import type {
  ChildrenEducationInfo,
  CustomerAssetsDebt,
  FamilyBudgetRow,
  KycFamilyMember,
  MemberInsuranceEntry,
  MemberPensionPlan,
  PlanPriority,
  TargetPlan,
} from '../store/slices/kycAnswers'
import { requestData } from './requestData'

type Id = string | number
type Text = string | null

/** How far the expert's order for a friend has come. */
export const KYCOrderStatus = {
  /** Void, or there never was one. */
  KYCUnconfigured: '-1',
  KYCInProgress: '0',
  KYCUnselectExpert: '1',
  /** No expert took it. */
  KYCMissed: '2',
  KYCMaking: '3',
  KYCRevising: '4',
  KYCTobeConfirmed: '5',
  KYCCompleted: '6',
} as const
export type KYCOrderStatus = (typeof KYCOrderStatus)[keyof typeof KYCOrderStatus]

export type KycCustomerRow = {
  customerId: Id
  userName?: Text
  phoneNum?: Text
  /** "0" female, "1" male, empty when unknown. */
  sex?: Text
  orderId?: Id | null
  status?: string
  /** The last of the nine steps that was saved. */
  kycSettingStep?: number | null
  settingTime?: Text
  orderCount?: Figure
}

/** What is saved of the nine steps; the last is spelled as the server spells it. */
export type KycSettingDetail = {
  order?: { kycSettingStep?: number | null } | null
  familyMembers?: KycFamilyMember[] | null
  incomeAndExpenses?: FamilyBudgetRow[] | null
  debt?: Partial<CustomerAssetsDebt> | null
  membersInsurance?: MemberInsuranceEntry[] | null
  childrenEducation?: ChildrenEducationInfo | null
  membersPersion?: MemberPensionPlan[] | null
  targetPlans?: TargetPlan[] | null
  priority?: PlanPriority[] | null
}

export type KycOrderDetail = {
  zjwzOrder?: {
    status: string
    customerId?: Id | null
    customerUserCname?: Text
    customerLoginName?: Text
    expertUserCname?: Text
    orderCommitTimeStr?: Text
    orderDeliveryExpireTimeStr?: Text
  } | null
  myself?: { memberName?: Text; memberSex?: Figure; memberAge?: Figure; countFamilyMember?: Figure } | null
  zjwzKycPriorityList?: { priorityName?: Text }[] | null
  /** Without an address while the report is being made. */
  zjwzSchemeReport?: { reportFileUrl?: Text; reportId?: Id | null } | null
}

export type KycOrderRow = {
  id: Id
  customerUserCname?: Text
  customerLoginName?: Text
  status: string
  expertUserCname?: Text
  orderFinishTimeStr?: Text
}

/** One saved step; every list or record in it travels as JSON text. */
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

export const requestCustomerList = (params: { pageNo: string; pageSize: string; searchParam: string }) =>
  requestData<PagedRows<KycCustomerRow>>('/zjwz/customer/getCustomerPage', params)

/** Sex 1 is male, 0 female. */
export const requestCreateArchive = (params: { phoneNum: string; name: string; sex: 0 | 1 }) =>
  requestData<{ customerId: Id }>('/zjwz/customer/addCustomerProfile', params)

/** The answer is the saved part; that of step "1" names the order from then on. */
export const generateKYCSettingStep = <Saved = { orderId?: Id }>(params: KycSettingStep) =>
  requestData<Saved>('/zjwz/kyc/addKycSetting', params)

export const requestKYCSettingDetail = (params: { orderId: string; step?: string }) =>
  requestData<KycSettingDetail>('/zjwz/kyc/getKycSetting', params)

export const requestCustomerFamilyInfo = async (params: { orderId: string }) =>
  (await requestData<KycFamilyMember[]>('/zjwz/kyc/getFamilyMembers', params)) ?? []

export const requestConfigDetail = (params: { orderId: string }) =>
  requestData<KycOrderDetail>('/zjwz/ZjwzOrder/getConfigDetail', params)

const requestOrders = async (operation: string) =>
  (await requestData<KycOrderRow[]>(`/zjwz/ZjwzOrder/${operation}`)) ?? []

export const requestConfigingInspectOrder = () => requestOrders('getConfigingList')
export const requestFinishInspectOrder = () => requestOrders('getCompleteConfigList')
