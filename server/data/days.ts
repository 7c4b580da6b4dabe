import dayjs from 'dayjs'

/** The sample world is as old as today: everything in it happened, or is due, so many days from now. */
export const daysAgo = (days: number) => dayjs().startOf('day').subtract(days, 'day')

const written = { today: 0, days: new Map<number, string>() }
/** "2030-05-01". Long lists ask for the same few days again and again. */
export function day(days: number): string {
  const today = new Date().setHours(0, 0, 0, 0)
  if (written.today !== today) Object.assign(written, { today, days: new Map() })
  const known = written.days.get(days) ?? daysAgo(days).format('YYYY-MM-DD')
  written.days.set(days, known)
  return known
}

/** The text in which the servers send a moment, "2030-05-01 09:30:00". */
export const moment = (days: number, time = '09:30:00') => `${day(days)} ${time}`

export const isTradingDay = (days: number) => ((new Date().getDay() + 7 - (days % 7)) % 7) % 6 !== 0

/** The first day of the month so many months ago, as a number of days ago. */
export const monthStart = (months = 0) =>
  dayjs().startOf('day').diff(dayjs().startOf('month').subtract(months, 'month'), 'day')

/** For what is changed while the stand-in runs. */
export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss')
