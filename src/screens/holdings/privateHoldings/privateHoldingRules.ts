import type { CustomerHoldingRow, PrivateSubscriptionDetail } from '@/core/requests/holdings'
import type { PrivateNavPoint } from '@/core/requests/privatePerformance'
import { formatShare } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'

/** The time during which the fund can't be sold. */
export function lockText({ lockPeriod, periodType }: CustomerHoldingRow<'8'>): string {
  const length = readFigure(lockPeriod)
  if (length === null) return '--'
  const texts = ['无', `${length}天`, `${length}个月`, `${length}年`, '不限']
  return texts[readFigure(periodType) ?? -1] ?? '--'
}

/** A missing rate and 0 are both shown as "--". */
export const ratePercent = (fraction: Figure) => (readFigure(fraction) ? formatShare(fraction) : '--')

/** "03-15" of "2024-03-15". */
export const netValueDay = (date: string) => date.slice(date.indexOf('-') + 1) || '--'

/** In the order of a chart, the oldest first. Null when there is no line to draw. */
export function drawableValues(rows: PrivateNavPoint[]): PrivateNavPoint[] | null {
  const [first] = rows
  return first?.netValue && rows.some(({ netValue }) => netValue !== first.netValue) ? rows.toReversed() : null
}

type Fact = { label: string; value: string; note?: string }

export function subscriptionFacts(detail: PrivateSubscriptionDetail): Fact[] {
  const { possessDayNum, openNav, openNavDate, startNavDate, lockDate, contractNo, bankName, bankNo } = detail
  return [
    { label: '持有天数', value: `${possessDayNum || '--'}天` },
    { label: '初始份额确认净值', value: openNav || '--', note: `(${openNavDate || '--'})` },
    { label: '起算日', value: startNavDate },
    { label: '锁定期结束日', value: lockDate },
    { label: '合同编号', value: contractNo },
    { label: '收益账户', value: `${bankName}(尾号${bankNo})` },
  ]
}
