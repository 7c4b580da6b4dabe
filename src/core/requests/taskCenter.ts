import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import type { FormParams } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { requestData } from './requestData'

/** The tasks under way, and the points earned so far. */
export type TaskCount = { taskCount?: Figure; creditSum?: Figure }
export const requestGetTaskCount = () => requestData<TaskCount>('/wd/taskCenter/getTaskCount')

/** The running week's keyword, and whether its report is new. */
export type ProdCapacityBanner = { tagWeek?: string; newFlag?: unknown }
export const requestProdCapacityBanner = () =>
  requestData<ProdCapacityBanner>('/wd/prodCapacityReport/queryProdCapacityBanner')

export type TaskCenterTask = {
  taskName?: string
  /** When it begins, and when it is due. */
  startTime?: string
  endTime?: string
  bounty?: Figure
  /** "1": not done yet, "2": done, "3": its points are fetched. */
  pointTaskReceiveFlag?: string
  /** In yuan, like what has been reached of it. */
  target?: Figure
  fhuoAmoutZb?: Figure
  /** "1": no points for this advisor. */
  isBlack?: string
}
/** The running tasks, those to come and those that have ended. */
export type TakeEffectTasks = {
  creditSum?: Figure
  takeEffectTaskList?: TaskCenterTask[] | null
  invalidTaskList?: TaskCenterTask[] | null
  receiveList?: TaskCenterTask[] | null
}
export const requestTakeEffectTask = () => requestData<TakeEffectTasks>('/wd/taskCenter/getTakeEffectTask')

export const requestAddBounty = (params: FormParams) => requestData('/wd/taskCenter/addBounty', params)

type TaskCountQuery = { userId: string; hasTaskAuth: boolean; staleTime: number }
export const useQueryGetTaskCount = ({ userId, hasTaskAuth, staleTime }: TaskCountQuery) =>
  useQuery({
    queryKey: [QueryKeys.TaskCenterGetTaskCount, userId],
    queryFn: requestGetTaskCount,
    enabled: hasTaskAuth,
    staleTime,
  })

type CapacityQuery = { userId: string; hasReportAuth: boolean; staleTime: number }
export const useQueryProdCapacityBanner = ({ userId, hasReportAuth, staleTime }: CapacityQuery) =>
  useQuery({
    queryKey: [QueryKeys.ProdCapacityBanner, userId],
    queryFn: requestProdCapacityBanner,
    enabled: hasReportAuth,
    staleTime,
  })
