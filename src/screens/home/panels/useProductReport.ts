import { useUserPermission } from '@/components/useUserPermission'
import { useQueryGetTaskCount, useQueryProdCapacityBanner } from '@/core/requests/taskCenter'
import { PerCodes } from '@/core/session/permissions'
import { useLogin } from '@/core/store/hooks'

/** More than eight hours: a working day. */
const staleTime = 30_000_000

/** What the home tab tells of the weekly report and the task centre, to advisors who may open them. */
export function useProductReport() {
  const { userId } = useLogin()
  const { visible: hasReportAuth } = useUserPermission({ perCode: PerCodes.SYCNZBRK })
  const { visible: hasTaskAuth } = useUserPermission({ perCode: PerCodes.SYJFRK })
  const report = useQueryProdCapacityBanner({ userId, hasReportAuth, staleTime })
  const task = useQueryGetTaskCount({ userId, hasTaskAuth, staleTime })
  const refetchProductReport = () => {
    if (hasReportAuth) void report.refetch()
    if (hasTaskAuth) void task.refetch()
  }
  return { hasReportAuth, reportData: report.data, hasTaskAuth, taskData: task.data, refetchProductReport }
}
