import { readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { type Reply, readFigures, readTexts, requestData } from './requestData'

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

const labelTexts = ['id', 'options1', 'customerName', 'customerDesc'] as const
const strategyTexts = ['id', 'customerLabelId', 'strategyName', 'strategyUrl'] as const
const userTexts = [
  'userId',
  'userCname',
  'rfm',
  'registTimeStr',
  'lastLoginDateStr',
  'latestInvestTimeStr',
  'idcardNo',
] as const

/** What the server's models call some of the friends; `options1` is the group that the label belongs to. */
export type CustomerLabel = Record<(typeof labelTexts)[number], string> & {
  /** Empty where strategies weren't asked for. */
  sensorsStrategyList: SensorsStrategy[]
}

/** Material with which an advisor looks after the friends of a label. */
export type SensorsStrategy = Record<(typeof strategyTexts)[number], string> & { showShareNum: number }

/** A friend under a label; `rfm` is the value segment and may be empty. */
export type OperationUser = Record<(typeof userTexts)[number], string> & {
  fundStockFee: number | null
  onlyOffline?: number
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

type LabelReply = Reply<(typeof labelTexts)[number]> & { sensorsStrategyList?: Reply<keyof SensorsStrategy>[] | null }

async function requestLabels(operation: string): Promise<CustomerLabel[]> {
  const rows = await requestData<LabelReply[]>(`${labels}/${operation}`)
  return (rows ?? []).map((label) => ({
    ...readTexts(label, labelTexts),
    sensorsStrategyList: (label.sensorsStrategyList ?? []).map((strategy) => ({
      ...readTexts(strategy, strategyTexts),
      showShareNum: readFigure(strategy.showShareNum) ?? 0,
    })),
  }))
}

export const requestLifecycleLabelList = () => requestLabels('getLifecycleLabelList')
export const requestLifecycleLabelAndStrategy = () => requestLabels('getLifecycleLabelAndStrategy')
export const requestLostWarningLabelAndStrategy = () => requestLabels('getLostWarningLabelAndStrategy')

export const requestLifecycleOperationUserPage = (params: { customerLabelId: string }) =>
  requestUsers('getLifecycleOperationUserPage', { ...params, ...ALL_AT_ONCE })

export const requestLostWarningOperationUserPage = (params: { options1: string }) =>
  requestUsers('getLostWarningOperationUserPage', { ...ALL_AT_ONCE, ...params })

const ALL_AT_ONCE = { page: '0', rows: '1000' }

async function requestUsers(operation: string, params: Record<string, string>): Promise<OperationUser[]> {
  const path = `${users}/${operation}`
  const data = await requestData<PagedRows<Reply<keyof OperationUser>>>(path, params)
  // Without a total the rows don't count either.
  if (!Number(data?.total)) return []
  return (data?.rows ?? []).map((user) => ({
    ...readTexts(user, userTexts),
    fundStockFee: readFigure(user.fundStockFee),
    onlyOffline: readFigure(user.onlyOffline) ?? undefined,
  }))
}

/** Counts one more share of the strategy. */
export function requestSensorsStrategyDoShare(params: { sensorsStrategyId: string }) {
  return ovlRequestCommon({ path: '/wd/SensorsStrategyShareController/doShare', params })
}
