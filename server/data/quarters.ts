import dayjs from 'dayjs'

/** Advisors and departments are assessed by the quarter. */
export const lastDayOfQuarter = () =>
  dayjs()
    .startOf('month')
    .add(3 - (dayjs().month() % 3), 'month')
    .subtract(1, 'day')

/** Including the running month. */
export const monthsOfQuarter = () => (dayjs().month() % 3) + 1

/** The expected result for a quarter's sales, given the amounts for the present and the next level. */
export function stateOf(amount: number, keep: number, rise: number) {
  if (amount >= rise) return '即将晋升'
  return amount >= keep ? '保级成功' : '未保级'
}
