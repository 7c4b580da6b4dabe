import { type Figure, readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import {
  type Figures,
  type Page,
  type Reply,
  readTexts,
  requestData,
  requestRecord,
  type Texts,
  toPage,
} from './requestData'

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

const customerTexts = ['customerId', 'userName', 'phoneNum', 'sex', 'orderId', 'status', 'settingTime'] as const
/**
 * A friend with the newest order, if there is one. `sex`: "0" female, "1" male, empty when unknown; `kycSettingStep` is
 * the last of the nine steps that was saved.
 */
export type KycCustomerRow = Texts<(typeof customerTexts)[number]> & Figures<'kycSettingStep' | 'orderCount'>

export async function requestCustomerList(params: {
  pageNo: string
  pageSize: string
  searchParam: string
}): Promise<Page<KycCustomerRow>> {
  const page = await requestData<PagedRows<Reply<keyof KycCustomerRow>>>('/zjwz/customer/getCustomerPage', params)
  return toPage(page, (row) => ({
    ...readTexts(row, customerTexts),
    kycSettingStep: readFigure(row.kycSettingStep),
    orderCount: readFigure(row.orderCount),
  }))
}

/** Sex 1 is male, 0 female. */
export async function requestCreateArchive(params: { phoneNum: string; name: string; sex: 0 | 1 }) {
  const reply = await requestRecord<Reply<'customerId'>>('/zjwz/customer/addCustomerProfile', params)
  return readTexts(reply, ['customerId'])
}

const orderTexts = [
  'status',
  'customerId',
  'customerUserCname',
  'customerLoginName',
  'expertUserCname',
  'orderCommitTimeStr',
  'orderDeliveryExpireTimeStr',
] as const
const reportTexts = ['reportFileUrl', 'reportId'] as const

/** `zjwzSchemeReport` has no address while the report is being made. */
export type KycOrderDetail = {
  zjwzOrder: Texts<(typeof orderTexts)[number]>
  myself: Texts<'memberName' | 'memberSex'> & Figures<'memberAge' | 'countFamilyMember'>
  zjwzKycPriorityList: Texts<'priorityName'>[]
  zjwzSchemeReport: Texts<(typeof reportTexts)[number]>
}

export async function requestConfigDetail(params: { orderId: string }): Promise<KycOrderDetail> {
  const { zjwzOrder, myself, zjwzKycPriorityList, zjwzSchemeReport } = await requestRecord<{
    zjwzOrder?: Reply<(typeof orderTexts)[number]> | null
    myself?: Reply<keyof KycOrderDetail['myself']> | null
    zjwzKycPriorityList?: Reply<'priorityName'>[] | null
    zjwzSchemeReport?: Reply<(typeof reportTexts)[number]> | null
  }>('/zjwz/ZjwzOrder/getConfigDetail', params)
  return {
    zjwzOrder: readTexts(zjwzOrder ?? {}, orderTexts),
    myself: {
      ...readTexts(myself ?? {}, ['memberName', 'memberSex']),
      memberAge: readFigure(myself?.memberAge),
      countFamilyMember: readFigure(myself?.countFamilyMember),
    },
    zjwzKycPriorityList: (zjwzKycPriorityList ?? []).map((row) => readTexts(row, ['priorityName'])),
    zjwzSchemeReport: readTexts(zjwzSchemeReport ?? {}, reportTexts),
  }
}

const rowTexts = [
  'id',
  'customerUserCname',
  'customerLoginName',
  'status',
  'expertUserCname',
  'orderFinishTimeStr',
] as const
export type KycOrderRow = Texts<(typeof rowTexts)[number]>

async function requestOrders(operation: string): Promise<KycOrderRow[]> {
  const rows = await requestData<Reply<keyof KycOrderRow>[]>(`/zjwz/ZjwzOrder/${operation}`)
  return (rows ?? []).map((row) => readTexts(row, rowTexts))
}

export const requestConfigingInspectOrder = () => requestOrders('getConfigingList')
export const requestFinishInspectOrder = () => requestOrders('getCompleteConfigList')

const expertTexts = ['expertUserId', 'expertName', 'pictureUrl', 'description'] as const
/** `averageScore` is out of 5. */
export type KycExpertRow = Texts<(typeof expertTexts)[number]> &
  Figures<'averageScore' | 'orderCount'> & { labels: string[] }

/** `isSelfOnly`: the advisor has to write the report alone. */
type KycExpertList = { isSelfOnly: boolean; experts: KycExpertRow[] }

export async function requestExpertList(): Promise<KycExpertList> {
  const reply = await requestData<{
    financialPlannerFlag?: Figure
    getRecommendExpertList?: Reply<keyof KycExpertRow>[] | null
  }>('/zjwz/ZjwzOrder/getExpertList')
  const { financialPlannerFlag = '1', getRecommendExpertList } = reply ?? {}
  return {
    isSelfOnly: Number(financialPlannerFlag) !== 1,
    experts: (getRecommendExpertList ?? []).map((row) => ({
      ...readTexts(row, expertTexts),
      averageScore: readFigure(row.averageScore),
      orderCount: readFigure(row.orderCount),
      labels: String(row.labels ?? '')
        .split(',')
        .filter(Boolean),
    })),
  }
}

/** Resolves with the time until which the expert may take the order. */
export async function requestSelectExpert(params: { id: string; expertUserId: string }): Promise<string> {
  const reply = await requestData<Reply<'takeOrderExpireTime'>>('/zjwz/ZjwzOrder/doChooseExpert', params)
  return String(reply?.takeOrderExpireTime ?? '')
}

/** The advisor writes the report. */
export const requestSelfConfig = (params: { id: string }) => requestData('/zjwz/ZjwzOrder/doChooseMySelf', params)
/** Takes the order back from the chosen expert. */
export const requestUnSelectExpert = (params: { orderId: string }) =>
  requestData('/zjwz/ZjwzOrder/doCancelExpert', params)
export const requestConfirmPlan = (params: { id: string }) =>
  requestData('/zjwz/ZjwzOrder/doConfirmReceiveScheme', params)
