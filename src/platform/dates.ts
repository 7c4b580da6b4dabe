/** A date, milliseconds since 1970, or a server's text such as "2023-05-01 09:30:00". */
export type DateInput = Date | number | string | null | undefined

const MISSING = '--'

/**
 * Reads a server's date in the phone's time zone. `new Date(text)` isn't used, since script engines disagree about such
 * texts. Returns null for anything that is no date.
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

/** Formats a time. The pattern may contain yyyy, MM, dd, hh (0 to 23), mm and ss. */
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

/** In milliseconds; NaN for a text without a date. */
export function dateToUnixTimestamp(text: DateInput): number {
  return readDate(text)?.getTime() ?? Number.NaN
}

export function getNextDay(date: DateInput): string {
  const day = readDate(date)
  return formatDate(day && new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1))
}

const weekday = (date: DateInput) => '日一二三四五六'[readDate(date)?.getDay() ?? -1]

/** Such as "周一". */
export function getWeekBuyMediaTime(date: DateInput): string {
  const day = weekday(date)
  return day ? `周${day}` : ''
}

/** Such as "星期一". */
export function getWeekBuyMediaTime2(date: DateInput): string {
  const day = weekday(date)
  return day ? `星期${day}` : ''
}

export type SelectedDate = { selectedYear: number; selectedMonth: number; selectedDay: number }

/** The date with which a date picker opens: the given one, or today. */
export function parseDateStrToSelectedDate(text: DateInput, today: Date): SelectedDate {
  const date = readDate(text) ?? today
  return { selectedYear: date.getFullYear(), selectedMonth: date.getMonth() + 1, selectedDay: date.getDate() }
}
