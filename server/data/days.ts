import dayjs from 'dayjs'

/** All dates of the sample data are relative to today. */
export const daysAgo = (days: number) => dayjs().startOf('day').subtract(days, 'day')

const written = { today: 0, days: new Map<number, string>() }
/** "2030-05-01". The result is kept, as long lists need the same few days again and again. */
export function day(days: number): string {
  const today = new Date().setHours(0, 0, 0, 0)
  if (written.today !== today) Object.assign(written, { today, days: new Map() })
  const known = written.days.get(days) ?? daysAgo(days).format('YYYY-MM-DD')
  written.days.set(days, known)
  return known
}

/** A date and time as the servers send it, "2030-05-01 09:30:00". */
export const moment = (days: number, time = '09:30:00') => `${day(days)} ${time}`

export const isTradingDay = (days: number) => ((new Date().getDay() + 7 - (days % 7)) % 7) % 6 !== 0

/** The first day of the month `months` ago, as a number of days before today. */
export const monthStart = (months = 0) =>
  dayjs().startOf('day').diff(dayjs().startOf('month').subtract(months, 'month'), 'day')

/** The time of a change while the server is running. */
export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss')
