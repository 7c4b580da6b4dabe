import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import type { FormParams } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

/** The tasks under way, and the points earned so far. */
export type TaskCount = { taskCount?: Figure; creditSum?: Figure }
export const requestGetTaskCount = () => requestData<TaskCount>('/wd/taskCenter/getTaskCount')

/** The running week's keyword, and whether its report is new. */
export type ProdCapacityBanner = { tagWeek?: string; newFlag?: unknown }
export const requestProdCapacityBanner = () =>
  requestData<ProdCapacityBanner>('/wd/prodCapacityReport/queryProdCapacityBanner')

const taskTexts = ['taskName', 'startTime', 'endTime', 'pointTaskReceiveFlag', 'isBlack'] as const
const taskFigures = ['bounty', 'target', 'fhuoAmoutZb'] as const
/**
 * A task that earns `bounty` points. `target` and what has been reached of it are in yuan. `pointTaskReceiveFlag`: "1"
 * not done yet, "2" done, "3" points claimed. `isBlack` "1": no points for this advisor.
 */
export type TaskCenterTask = Texts<(typeof taskTexts)[number]> & Figures<(typeof taskFigures)[number]>

/** The points earned so far; the tasks under way, those to come, and those that ended with points to claim. */
export type TakeEffectTasks = {
  creditSum: number | null
  takeEffectTaskList: TaskCenterTask[]
  invalidTaskList: TaskCenterTask[]
  receiveList: TaskCenterTask[]
}
type TaskReply = Reply<keyof TaskCenterTask>
type TakeEffectReply = { creditSum?: Figure } & {
  [List in Exclude<keyof TakeEffectTasks, 'creditSum'>]?: TaskReply[] | null
}

export async function requestTakeEffectTask(): Promise<TakeEffectTasks> {
  const data = (await requestData<TakeEffectReply>('/wd/taskCenter/getTakeEffectTask')) ?? {}
  const read = (tasks: TaskReply[] | null | undefined) =>
    (tasks ?? []).map((task) => ({ ...readTexts(task, taskTexts), ...readFigures(task, taskFigures) }))
  return {
    creditSum: readFigure(data.creditSum),
    takeEffectTaskList: read(data.takeEffectTaskList),
    invalidTaskList: read(data.invalidTaskList),
    receiveList: read(data.receiveList),
  }
}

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
