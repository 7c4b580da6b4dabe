import type { AccessRecord } from '@/core/requests/customerDetail'

export type AccessDay = { date: string; records: AccessRecord[] }

/** The records by day, in the order in which the days first occur. */
export function accessDays(records: readonly AccessRecord[]): AccessDay[] {
  const days = new Map<string, AccessRecord[]>()
  for (const record of records) {
    const day = days.get(record.viewDate)
    if (day) day.push(record)
    else days.set(record.viewDate, [record])
  }
  return [...days].map(([date, ofDay]) => ({ date, records: ofDay }))
}
