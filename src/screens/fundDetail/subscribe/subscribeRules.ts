import type { FundDetailRecord } from '@/core/requests/funds'
import { timestampToDate } from '@/platform/dates'

type Dates = Pick<
  FundDetailRecord,
  'redeemOpeningDate' | 'establishmentDate' | 'issueStartDate' | 'issueEndDate' | 'fundClosePeriod'
>

export type Stage = 1 | 2 | 3

/** A new fund is offered (1), then confirmed (2), then closed to withdrawals (3). Null before and after that. */
export function stageOf(fund: Dates, now: number): Stage | null {
  if (fund.redeemOpeningDate) return null
  if (fund.establishmentDate) return 3
  if (fund.issueEndDate !== null && now >= fund.issueEndDate) return 2
  const hasBegun = fund.issueStartDate !== null && now >= fund.issueStartDate
  return hasBegun && fund.issueEndDate !== null ? 1 : null
}

/** "3个月": the server's "3月" could be taken for March. */
export const closePeriodText = ({ fundClosePeriod }: Dates) => fundClosePeriod.replace(/个?月$/, '个月')

/** "03月05日~03月20日" */
export function offerPeriod({ issueStartDate, issueEndDate }: Dates): string {
  if (issueStartDate === null || issueEndDate === null) return ''
  return [issueStartDate, issueEndDate].map((time) => timestampToDate(time, 'MM月dd日')).join('~')
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

export const countdownParts = (seconds: number): [figure: string, unit: string][] => [
  [String(Math.floor(seconds / 86_400)), '天'],
  [twoDigits(Math.floor(seconds / 3600) % 24), '小时'],
  [twoDigits(Math.floor(seconds / 60) % 60), '分'],
  [twoDigits(seconds % 60), '秒'],
]
