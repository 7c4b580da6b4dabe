export type ChartPeriod = { title: string; code: string }

const month = { title: '近1月', code: '1' }
const quarter = { title: '近3月', code: '2' }
const halfYear = { title: '近6月', code: '4' }
const year = { title: '近1年', code: '3' }
const threeYears = { title: '近3年', code: '6' }
const fiveYears = { title: '近5年', code: '7' }
const everything = { title: '成立以来', code: '5' }

/** The periods of a public fund's charts, by the server's codes. The chart that fills the screen has room for more. */
export const FundChartPeriods = {
  inline: [month, quarter, halfYear, year, everything],
  full: [month, quarter, halfYear, year, threeYears, fiveYears, everything],
} satisfies Record<string, ChartPeriod[]>

export const FIRST_PERIOD = year.code

/** Dates of a year or more are shown with their year. */
const isLongPeriod = (code: string) => ![month, quarter, halfYear].some((period) => period.code === code)

/** "2023-05-31", or "05-31" in a short period. */
export const showDay = (day: string, period: string) => (isLongPeriod(period) ? day : day.slice(5))
