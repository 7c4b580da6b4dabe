/*
 * Supplies headings and rows for two history tables, one of returns by period and one of net
 * values by date, both unframed.
 */
import type { PrivateNavRow } from '@/core/requests/privatePerformance'
import { formatDate } from '@/platform/dates'
import { toFixedDecimals } from '@/platform/formatters'
import { type PrivateRateItem, showRate } from './privateProductRules'
import { TwoColumns } from './TwoColumns'

export const RateHead = () => <TwoColumns isHead left="时间区间" right="涨跌幅" />

/**
 * Text and colour come from one call and so agree: "12" gives "+12.00%" in the colour of a gain.
 */
export function RateRow({ title, rate }: PrivateRateItem) {
  const { text, color } = showRate(rate)
  return <TwoColumns left={title} right={text} rightColor={color} />
}

export const NetValueHead = () => <TwoColumns isHead left="日期" right="净值" />

export const NetValueRow = ({ valueDate, netValue }: PrivateNavRow) => (
  <TwoColumns left={formatDate(valueDate)} right={toFixedDecimals(netValue, 4)} />
)
