import type { Figure } from '@/platform/money'
import { type Fields, figure, list, paged, record, requestData, requestRecord, text } from './requestData'

/** The states of an expert's order for a friend. */
export const KYCOrderStatus = {
  /** The order is void, or there is none. */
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

/** A friend with the newest order, if there is one. */
const readCustomer = record({
  customerId: text,
  userName: text,
  phoneNum: text,
  /** "0" female, "1" male, empty when unknown. */
  sex: text,
  orderId: text,
  status: text,
  settingTime: text,
  /** The last of the nine steps that was saved. */
  kycSettingStep: figure,
  orderCount: figure,
})
export type KycCustomerRow = ReturnType<typeof readCustomer>

export const requestCustomerList = async (params: { pageNo: string; pageSize: string; searchParam: string }) =>
  paged(readCustomer)(await requestData('/zjwz/customer/getCustomerPage', params))

/** Sex 1 is male, 0 female. */
export const requestCreateArchive = async (params: { phoneNum: string; name: string; sex: 0 | 1 }) =>
  record({ customerId: text })(await requestRecord('/zjwz/customer/addCustomerProfile', params))

const readOrderDetail = record({
  zjwzOrder: record({
    status: text,
    customerId: text,
    customerUserCname: text,
    customerLoginName: text,
    expertUserCname: text,
    orderCommitTimeStr: text,
    orderDeliveryExpireTimeStr: text,
  }),
  myself: record({ memberName: text, memberSex: text, memberAge: figure, countFamilyMember: figure }),
  zjwzKycPriorityList: list(record({ priorityName: text })),
  zjwzSchemeReport: record({
    /** Empty while the report is being made. */
    reportFileUrl: text,
    reportId: text,
  }),
})
export type KycOrderDetail = ReturnType<typeof readOrderDetail>

export const requestConfigDetail = async (params: { orderId: string }) =>
  readOrderDetail(await requestRecord('/zjwz/ZjwzOrder/getConfigDetail', params))

const readOrder = record({
  id: text,
  customerUserCname: text,
  customerLoginName: text,
  status: text,
  expertUserCname: text,
  orderFinishTimeStr: text,
})
export type KycOrderRow = ReturnType<typeof readOrder>

const requestOrders = async (operation: string) => list(readOrder)(await requestData(`/zjwz/ZjwzOrder/${operation}`))

export const requestConfigingInspectOrder = () => requestOrders('getConfigingList')
export const requestFinishInspectOrder = () => requestOrders('getCompleteConfigList')

const readExpert = record({
  expertUserId: text,
  expertName: text,
  pictureUrl: text,
  description: text,
  /** Out of 5. */
  averageScore: figure,
  orderCount: figure,
  labels: (sent: Figure) => text(sent).split(',').filter(Boolean),
})
export type KycExpertRow = ReturnType<typeof readExpert>

export async function requestExpertList() {
  const reply = await requestData<{ financialPlannerFlag?: Figure; getRecommendExpertList?: unknown[] | null }>(
    '/zjwz/ZjwzOrder/getExpertList',
  )
  const { financialPlannerFlag = '1', getRecommendExpertList } = reply ?? {}
  return {
    /** The advisor has to write the report alone. */
    isSelfOnly: Number(financialPlannerFlag) !== 1,
    experts: list(readExpert)(getRecommendExpertList),
  }
}

/** Resolves with the time until which the expert may take the order. */
export const requestSelectExpert = async (params: { id: string; expertUserId: string }) =>
  text((await requestData<Fields>('/zjwz/ZjwzOrder/doChooseExpert', params))?.takeOrderExpireTime)

/** The advisor writes the report. */
export const requestSelfConfig = (params: { id: string }) => requestData('/zjwz/ZjwzOrder/doChooseMySelf', params)
/** Takes the order back from the chosen expert. */
export const requestUnSelectExpert = (params: { orderId: string }) =>
  requestData('/zjwz/ZjwzOrder/doCancelExpert', params)
export const requestConfirmPlan = (params: { id: string }) =>
  requestData('/zjwz/ZjwzOrder/doConfirmReceiveScheme', params)
