import { formatDecimalAMount, formatMoney, formatMoneyWithPlus, withUnit } from '@/platform/formatters'
import { numCount } from '@/platform/money'

/** A number of people or teams, or an amount; decimals that are 0 are left out. */
export const formatCount = (value: number | null) => formatDecimalAMount(formatMoney(value))

/** The change of a month with its sign; "--" if there is none. */
export const formatStockScale = (value: number | null) => (value ? formatMoneyWithPlus(value) : '--')
export const formatNewCount = (value: number | null) => formatDecimalAMount(formatStockScale(value))

/** A fraction as a percentage with exactly that many decimals. It may exceed 1,000%. */
export const formatFixedRate = (rate: number | null, fraction: number) =>
  withUnit(formatMoney(numCount(rate, 100, '*'), { fraction }), '%')

/** The same; decimals that are 0 are left out. */
export const formatRate = (rate: number | null) => formatDecimalAMount(formatFixedRate(rate, 2))

/** "2030二季度" for "2030-05-31". */
export function quarterName(date: string): string {
  const quarter = '一二三四'[Math.ceil(Number(date.slice(5, 7)) / 3) - 1]
  return quarter ? `${date.slice(0, 4)}${quarter}季度` : ''
}

/** "沈予安 · 杭州三组 · 杭州" */
export const joinNames = (...names: string[]) => names.filter(Boolean).join(' · ')
