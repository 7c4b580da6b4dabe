import { useUserPermission } from '@/components/useUserPermission'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { useQueryGetTaskCount, useQueryProdCapacityBanner } from '@/core/requests/taskCenter'
import { PerCodes } from '@/core/session/permissions'
import { useLogin } from '@/core/store/hooks'

/** More than eight hours: a working day. */
const staleTime = 30_000_000

/** The texts about the weekly report and the task centre, for advisors who may open these. */
export function useProductReport(visit: number) {
  const { userId } = useLogin()
  const { visible: hasReportAuth } = useUserPermission({ perCode: PerCodes.SYCNZBRK })
  const { visible: hasTaskAuth } = useUserPermission({ perCode: PerCodes.SYJFRK })
  const report = useQueryProdCapacityBanner({ userId, hasReportAuth, staleTime })
  const task = useQueryGetTaskCount({ userId, hasTaskAuth, staleTime })
  useRefetchAtVisit(visit, [report, task])
  return { hasReportAuth, reportData: report.data, hasTaskAuth, taskData: task.data }
}
