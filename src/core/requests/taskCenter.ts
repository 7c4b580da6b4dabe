import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import type { FormParams } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { figure, list, record, requestData, text } from './requestData'

/** The tasks under way, and the points earned so far. */
export type TaskCount = { taskCount?: Figure; creditSum?: Figure }
export const requestGetTaskCount = () => requestData<TaskCount>('/wd/taskCenter/getTaskCount')

/** The running week's keyword, and whether its report is new. */
export type ProdCapacityBanner = { tagWeek?: string; newFlag?: unknown }
export const requestProdCapacityBanner = () =>
  requestData<ProdCapacityBanner>('/wd/prodCapacityReport/queryProdCapacityBanner')

const readTask = record({
  taskName: text,
  startTime: text,
  endTime: text,
  /** "1" not done yet, "2" done, "3" points claimed. */
  pointTaskReceiveFlag: text,
  /** "1": no points for this advisor. */
  isBlack: text,
  /** The points that the task earns. */
  bounty: figure,
  /** In yuan. */
  target: figure,
  /** The part of the target that is reached, in yuan. */
  fhuoAmoutZb: figure,
})
export type TaskCenterTask = ReturnType<typeof readTask>

const readTasks = record({
  /** The points earned so far. */
  creditSum: figure,
  /** The tasks under way. */
  takeEffectTaskList: list(readTask),
  /** The tasks to come. */
  invalidTaskList: list(readTask),
  /** Ended tasks with points to claim. */
  receiveList: list(readTask),
})
export type TakeEffectTasks = ReturnType<typeof readTasks>

export const requestTakeEffectTask = async () => readTasks(await requestData('/wd/taskCenter/getTakeEffectTask'))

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
