import { formatTimeWithFormatter } from '@/platform/dates'

/** This month and the five before it ("2030.05"), the oldest first. */
export const getSixMonths = (today: Date): string[] =>
  [5, 4, 3, 2, 1, 0].map((monthsAgo) =>
    formatTimeWithFormatter(new Date(today.getFullYear(), today.getMonth() - monthsAgo, 1), 'yyyy.MM'),
  )

/** The next or previous month, or the same one at the end of the list. */
export const stepMonth = (months: string[], month: string, step: -1 | 1): string =>
  months[months.indexOf(month) + step] ?? month
