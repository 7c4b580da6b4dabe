import type { TwicePickerItem } from '@/components/pickers/generateTwiceData'
import { formatDate, readDate } from '@/platform/dates'

/** A week or a month that has ended. */
export type SummaryPeriod = {
  /** A week belongs to the year of its Monday. */
  year: string
  /** "05.06-05.12" or "05". */
  label: string
  /** The server's name for it: the week's Monday, or "YYYY-MM". */
  start: string
}
export type SummaryKind = 'week' | 'month'
export type SummaryPeriods = Record<SummaryKind, SummaryPeriod[]>

const daysAfter = (date: Date, days: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)
const shortDay = (date: Date) => formatDate(date).slice(5).replace('-', '.')

/** The weeks since the one that holds the given day, the oldest first. A week counts as ended from its Sunday on. */
function weeksSince(begin: Date, now: Date): SummaryPeriod[] {
  const weeks: SummaryPeriod[] = []
  let monday = daysAfter(begin, -((begin.getDay() + 6) % 7))
  for (let sunday = daysAfter(monday, 6); sunday < now; sunday = daysAfter(monday, 6)) {
    const start = formatDate(monday)
    weeks.push({ year: start.slice(0, 4), label: `${shortDay(monday)}-${shortDay(sunday)}`, start })
    monday = daysAfter(monday, 7)
  }
  return weeks
}

/** The months from the given one until the last, the oldest first. */
function monthsSince(begin: Date, now: Date): SummaryPeriod[] {
  const count = (now.getFullYear() - begin.getFullYear()) * 12 + now.getMonth() - begin.getMonth()
  return Array.from({ length: Math.max(0, count) }, (_, index) => {
    const start = formatDate(new Date(begin.getFullYear(), begin.getMonth() + index, 1)).slice(0, 7)
    return { year: start.slice(0, 4), label: start.slice(5), start }
  })
}

/** All periods for which there are figures; null when the server doesn't say where they begin. */
export function calcuteWeekAndMonth(
  { beginWeekStr, beginMonthStr }: { beginWeekStr: string; beginMonthStr: string },
  now: Date,
): SummaryPeriods | null {
  const week = readDate(beginWeekStr)
  const month = readDate(`${beginMonthStr}-01`)
  return week && month && { week: weeksSince(week, now), month: monthsSince(month, now) }
}

export const periodText = (kind: SummaryKind, { year, label }: SummaryPeriod) =>
  kind === 'week' ? `${year} ${label}` : `${year}.${label}`

/** The periods by their years, for the picker; the value of an entry is its `start`. */
export function pickerYears(periods: readonly SummaryPeriod[]): TwicePickerItem[] {
  const years: TwicePickerItem[] = []
  for (const { year, label, start } of periods) {
    if (years.at(-1)?.value !== year) years.push({ label: year, value: year, items: [] })
    years.at(-1)!.items.push({ label, value: start })
  }
  return years
}
