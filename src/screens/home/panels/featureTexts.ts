import type { TaskCount } from '@/core/requests/taskCenter'

/** The number of running tasks, or else the points earned so far. */
export function describeTasks({ taskCount, creditSum }: TaskCount): string {
  if (Number(taskCount) > 0) return `您有${taskCount}个任务正在进行`
  return `累计获得${Number(creditSum) > 0 ? creditSum : '0'}积分`
}
