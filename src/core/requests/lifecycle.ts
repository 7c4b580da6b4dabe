import type { Figure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { type Page, readFigures, requestData } from './requestData'

const overviewFigures = [
  'countTotalLifecycle',
  'countXinshouqi',
  'countChengzhangqi',
  'countChengshuqi',
  'countChenmoqi',
  'countLiushiqi',
  'addNumXinshouqi',
  'addNumChengzhangqi',
  'addNumChengshuqi',
  'addNumChenmoqi',
  'addNumLiushiqi',
] as const
const warningFigures = ['countTotalLifecycle', 'countXinshouqi', 'countChengzhangqi', 'countChengshuqi'] as const

/** How many friends stand in each stage of their lifecycle, and by how many that changed. */
export type LifecycleOverview = Record<(typeof overviewFigures)[number], number | null>
/** The friends who may soon take all their money out, by stage. */
export type LostWarningOverview = Record<(typeof warningFigures)[number], number | null>

export type CustomerLabel = {
  /** The group that the label belongs to. */
  options1?: string | null
  id: string | number
  customerName: string
  customerDesc?: string | null
  /** Only where strategies were asked for. */
  sensorsStrategyList?: SensorsStrategy[] | null
}

/** Material with which an advisor looks after the friends of a label. */
export type SensorsStrategy = {
  id: string | number
  customerLabelId: string | number
  strategyName: string
  showShareNum: number
  strategyUrl: string
}

export type OperationUser = {
  userId: string
  userCname: string
  /** The value segment; may be empty. */
  rfm?: string | null
  registTimeStr?: string | null
  lastLoginDateStr?: string | null
  fundStockFee?: Figure
  latestInvestTimeStr?: string | null
  onlyOffline?: string | number | null
  idcardNo?: string | null
}

const users = '/wd/SensorsExportUserController'
const labels = '/wd/SensorsCustomerLabelController'

export async function requestCustomerLifecycleOverview(): Promise<LifecycleOverview | null> {
  const data = await requestData<Partial<LifecycleOverview>>(`${users}/getCustomerLifecycleOverview`)
  return data && readFigures(data, overviewFigures)
}

export async function requestCustomerLostWarning(): Promise<LostWarningOverview | null> {
  const data = await requestData<Partial<LostWarningOverview>>(`${users}/getCustomerLostWarning`)
  return data && readFigures(data, warningFigures)
}

const requestLabels = async (operation: string) => (await requestData<CustomerLabel[]>(`${labels}/${operation}`)) ?? []

export const requestLifecycleLabelList = () => requestLabels('getLifecycleLabelList')
export const requestLifecycleLabelAndStrategy = () => requestLabels('getLifecycleLabelAndStrategy')
export const requestLostWarningLabelAndStrategy = () => requestLabels('getLostWarningLabelAndStrategy')

/** All rows come at once: page "0" with "1000" rows. */
type AllRows = { page: string; rows: string }

export function requestLifecycleOperationUserPage(params: AllRows & { customerLabelId: string }) {
  return requestUsers('getLifecycleOperationUserPage', params)
}

export function requestLostWarningOperationUserPage(params: AllRows & { options1: string }) {
  return requestUsers('getLostWarningOperationUserPage', params)
}

async function requestUsers(operation: string, params: AllRows): Promise<Page<OperationUser>> {
  const data = await requestData<PagedRows<OperationUser>>(`${users}/${operation}`, params)
  const total = Number(data?.total)
  // Without a total the rows don't count either.
  return total && data?.rows ? { total, rows: data.rows } : { total: 0, rows: [] }
}

/** Counts one more share of the strategy. */
export function requestSensorsStrategyDoShare(params: { sensorsStrategyId: string }) {
  return ovlRequestCommon({ path: '/wd/SensorsStrategyShareController/doShare', params })
}
