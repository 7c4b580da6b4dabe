import type { FilterOption } from '@/components/tabs/FilterBar'
import { LoginPermissionType } from '@/core/requests/dashboard'
import type { MarketingProgram } from '@/core/requests/marketingPrograms'
import { timestampToDate } from '@/platform/dates'

/** The groups of advisors for whom programmes are made, by the servers' codes. */
const groupNames: Record<string, string> = { 1: '理财师', 2: '投顾', 3: '省公司' }
export const groupName = (code: string) => groupNames[code] ?? '理财师'

/** All groups that the advisor may see. */
export const ALL = '0'

/** The codes of the groups whose programmes an advisor may see. */
export function visibleGroups(permission: LoginPermissionType | undefined): string[] {
  if (permission === LoginPermissionType.FZR || permission === LoginPermissionType.FZR_TG) return ['1', '2', '3']
  return permission === LoginPermissionType.TG ? ['1', '2'] : ['1']
}

export const groupOptions = (groups: string[]): FilterOption[] => [
  { title: '全部', value: ALL },
  ...groups.map((value) => ({ title: groupName(value), value })),
]

/** "Any month" and the last twelve months. */
export function monthOptions(today: Date): FilterOption[] {
  const months = Array.from({ length: 12 }, (_, ago) => {
    const month = timestampToDate(new Date(today.getFullYear(), today.getMonth() - ago, 1).getTime(), 'yyyy-MM')
    return { title: month, value: month }
  })
  return [{ title: '不限', value: '' }, ...months]
}

export type ProgramMonth = { month: string; data: MarketingProgram[] }

/** Groups programmes by month. */
export function byMonth(programs: MarketingProgram[]): ProgramMonth[] {
  const months: ProgramMonth[] = []
  for (const program of programs) {
    const month = program.publishTime.slice(0, 7)
    const latest = months.at(-1)
    if (latest?.month === month) latest.data.push(program)
    else months.push({ month, data: [program] })
  }
  return months
}
