import { shareFigure } from '@/platform/formatters'

/** A fraction as "12.34%", or "--%" if it is unknown. */
export const percent = (rate: number | null | undefined) => `${shareFigure(rate)}%`

/** An amount in 万. No line ends between the figure and its unit. */
export const withWan = (figure: string) => `${figure}\u2060万`

/** "2030年05月06日-12日". The end leaves out what it shares with the start. */
export function periodText(beginTime = '', endTime = ''): string {
  if (!beginTime) return ''
  const [year, month, day] = beginTime.split('-')
  const start = `${year}年${month}月${day}日`
  if (!endTime) return start
  const [endYear, endMonth, endDay] = endTime.split('-')
  if (endYear !== year) return `${start}-${endYear}年${endMonth}月${endDay}日`
  return endMonth === month ? `${start}-${endDay}日` : `${start}-${endMonth}月${endDay}日`
}
