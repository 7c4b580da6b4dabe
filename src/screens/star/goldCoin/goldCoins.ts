import type { SchoolCoinRecord } from '@/core/requests/schoolCoins'

/** The coins granted to the bound account or, before one is bound, those that wait for it. */
export function coinTotal(records: SchoolCoinRecord[], isBound: boolean): number {
  return records
    .filter(({ goldGrantState }) => (Number(goldGrantState) === 1) === isBound)
    .reduce((sum, { grantGoldNum }) => sum + grantGoldNum, 0)
}

const states: Record<string, string> = { 0: '待发放', 1: '发放成功', 2: '发放失败', 3: '已过期' }
export const coinState = ({ goldGrantState }: SchoolCoinRecord) => states[goldGrantState] ?? '--'

/** The day until which coins can be used or, before that, claimed; for expired coins, all days that are known. */
export function coinDeadlines({ goldGrantState, useEffectiveDate, goldEffectiveDate }: SchoolCoinRecord): string[] {
  const use = `使用有效期至：${useEffectiveDate || '--'}`
  const claim = `领取有效期至：${goldEffectiveDate || '--'}`
  if (goldGrantState === '3') return [...(useEffectiveDate ? [use] : []), ...(goldEffectiveDate ? [claim] : [])]
  return [goldGrantState === '1' ? use : claim]
}
