import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { count, figure, list, optional, record, requestData, text } from './requestData'

/** The number of friends in each stage of their lifecycle, and by how many that changed. */
const readOverview = record({
  countTotalLifecycle: figure,
  countXinshouqi: figure,
  countChengzhangqi: figure,
  countChengshuqi: figure,
  countChenmoqi: figure,
  countLiushiqi: figure,
  addNumXinshouqi: figure,
  addNumChengzhangqi: figure,
  addNumChengshuqi: figure,
  addNumChenmoqi: figure,
  addNumLiushiqi: figure,
})
export type LifecycleOverview = ReturnType<typeof readOverview>

/** The friends who may soon take all their money out, by stage. */
const readWarning = record({
  countTotalLifecycle: figure,
  countXinshouqi: figure,
  countChengzhangqi: figure,
  countChengshuqi: figure,
})
export type LostWarningOverview = ReturnType<typeof readWarning>

/** Material with which an advisor looks after the friends of a label. */
const readStrategy = record({
  id: text,
  customerLabelId: text,
  strategyName: text,
  strategyUrl: text,
  showShareNum: count,
})
export type SensorsStrategy = ReturnType<typeof readStrategy>

/** The server's models sort friends under labels. */
const readLabel = record({
  id: text,
  /** The group that the label belongs to. */
  options1: text,
  customerName: text,
  customerDesc: text,
  /** Empty where strategies weren't asked for. */
  sensorsStrategyList: list(readStrategy),
})
export type CustomerLabel = ReturnType<typeof readLabel>

/** A friend under a label. */
const readUser = record({
  userId: text,
  userCname: text,
  /** The value segment; may be empty. */
  rfm: text,
  registTimeStr: text,
  lastLoginDateStr: text,
  latestInvestTimeStr: text,
  idcardNo: text,
  fundStockFee: figure,
  onlyOffline: count,
})
export type OperationUser = ReturnType<typeof readUser>

const users = '/wd/SensorsExportUserController'
const labels = '/wd/SensorsCustomerLabelController'

export const requestCustomerLifecycleOverview = async () =>
  optional(readOverview)(await requestData(`${users}/getCustomerLifecycleOverview`))

export const requestCustomerLostWarning = async () =>
  optional(readWarning)(await requestData(`${users}/getCustomerLostWarning`))

const requestLabels = async (operation: string) => list(readLabel)(await requestData(`${labels}/${operation}`))

export const requestLifecycleLabelList = () => requestLabels('getLifecycleLabelList')
export const requestLifecycleLabelAndStrategy = () => requestLabels('getLifecycleLabelAndStrategy')
export const requestLostWarningLabelAndStrategy = () => requestLabels('getLostWarningLabelAndStrategy')

export const requestLifecycleOperationUserPage = (params: { customerLabelId: string }) =>
  requestUsers('getLifecycleOperationUserPage', { ...params, ...ALL_AT_ONCE })

export const requestLostWarningOperationUserPage = (params: { options1: string }) =>
  requestUsers('getLostWarningOperationUserPage', { ...ALL_AT_ONCE, ...params })

const ALL_AT_ONCE = { page: '0', rows: '1000' }

async function requestUsers(operation: string, params: Record<string, string>): Promise<OperationUser[]> {
  const data = await requestData<PagedRows>(`${users}/${operation}`, params)
  // Without a total the rows don't count either.
  return Number(data?.total) ? list(readUser)(data?.rows) : []
}

/** Counts one more share of the strategy. */
export function requestSensorsStrategyDoShare(params: { sensorsStrategyId: string }) {
  return ovlRequestCommon({ path: '/wd/SensorsStrategyShareController/doShare', params })
}
