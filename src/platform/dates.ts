/** A date, milliseconds since 1970, or a server's text such as "2023-05-01 09:30:00". */
export type DateInput = Date | number | string | null | undefined

const MISSING = '--'

/**
 * Reads a server's date as the phone's own time, as it is meant. The script engines disagree about such texts, so none
 * of them is asked. Null for anything else.
 */
export function readDate(input: DateInput): Date | null {
  if (typeof input === 'string' && !/^\d{13}$/.test(input)) return readDateText(input)
  const date = new Date(input === null || input === '' ? Number.NaN : Number(input))
  return Number.isNaN(date.getTime()) ? null : date
}

function readDateText(text: string) {
  const match = /^\s*(\d{4})[-/.年]?(\d{1,2})[-/.月]?(\d{1,2})日?(?:[T\s]*(\d{1,2}):?(\d{2})(?::?(\d{2}))?)?/.exec(text)
  if (!match) return null
  const [year = 0, month = 0, day = 0, hours = 0, minutes = 0, seconds = 0] = match
    .slice(1)
    .map((part) => Number(part ?? 0))
  const date = new Date(year, month - 1, day, hours, minutes, seconds)
  return date.getMonth() === month - 1 && date.getDate() === day ? date : null
}

/** Writes a time in a pattern of yyyy, MM, dd, hh (of 24), mm and ss. */
export function formatTimeWithFormatter(time: DateInput, pattern: string): string {
  const date = readDate(time)
  if (!date) return MISSING
  const parts: Record<string, number> = {
    yyyy: date.getFullYear(),
    MM: date.getMonth() + 1,
    dd: date.getDate(),
    hh: date.getHours(),
    mm: date.getMinutes(),
    ss: date.getSeconds(),
  }
  return pattern.replace(/yyyy|MM|dd|hh|mm|ss/g, (part) => String(parts[part]).padStart(2, '0'))
}

export function timestampToDate(milliseconds: number, pattern = 'yyyy-MM-dd'): string {
  return formatTimeWithFormatter(milliseconds, pattern)
}

export function formatTimestamp(time: DateInput, hasTime = false): string {
  return formatTimeWithFormatter(time, hasTime ? 'yyyy-MM-dd hh:mm' : 'yyyy-MM-dd')
}

export function formatDate(date: DateInput): string {
  return formatTimeWithFormatter(date, 'yyyy-MM-dd')
}

/** Milliseconds; NaN for a text that holds no date. */
export function dateToUnixTimestamp(text: DateInput): number {
  return readDate(text)?.getTime() ?? Number.NaN
}

export function getNextDay(date: DateInput): string {
  const day = readDate(date)
  return formatDate(day && new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1))
}

const weekday = (date: DateInput) => '日一二三四五六'[readDate(date)?.getDay() ?? -1]

/** "周一", short enough for a badge. */
export function getWeekBuyMediaTime(date: DateInput): string {
  const day = weekday(date)
  return day ? `周${day}` : ''
}

/** "星期一", for headings. */
export function getWeekBuyMediaTime2(date: DateInput): string {
  const day = weekday(date)
  return day ? `星期${day}` : ''
}

export type SelectedDate = { selectedYear: number; selectedMonth: number; selectedDay: number }

/** Where a date picker opens: on the given day, or today when there is none. */
export function parseDateStrToSelectedDate(text: DateInput, today: Date): SelectedDate {
  const date = readDate(text) ?? today
  return { selectedYear: date.getFullYear(), selectedMonth: date.getMonth() + 1, selectedDay: date.getDate() }
}
