import dayjs from 'dayjs'

/** Advisors and departments are assessed by the quarter. */
export const lastDayOfQuarter = () =>
  dayjs()
    .startOf('month')
    .add(3 - (dayjs().month() % 3), 'month')
    .subtract(1, 'day')

/** The running one is counted. */
export const monthsOfQuarter = () => (dayjs().month() % 3) + 1

/** What a quarter's sales lead to, by what the present level and the next one ask for. */
export function stateOf(amount: number, keep: number, rise: number) {
  if (amount >= rise) return '即将晋升'
  return amount >= keep ? '保级成功' : '未保级'
}
