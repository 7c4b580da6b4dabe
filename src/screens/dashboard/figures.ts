import { formatDecimalAMount, formatMoney, formatMoneyWithPlus, withUnit } from '@/platform/formatters'
import { numCount } from '@/platform/money'

/** A number of people or teams, or an amount without its idle decimals. */
export const formatCount = (value: number | null) => formatDecimalAMount(formatMoney(value))

/** What a month has brought, with its sign; nothing new is "--". */
export const formatStockScale = (value: number | null) => (value ? formatMoneyWithPlus(value) : '--')
export const formatNewCount = (value: number | null) => formatDecimalAMount(formatStockScale(value))

/** A fraction as a percentage, which may exceed 1,000, with exactly so many decimals. */
export const formatFixedRate = (rate: number | null, fraction: number) =>
  withUnit(formatMoney(numCount(rate, 100, '*'), { fraction }), '%')

/** The same without idle decimals. */
export const formatRate = (rate: number | null) => formatDecimalAMount(formatFixedRate(rate, 2))

/** "2030二季度" for "2030-05-31". */
export function quarterName(date: string): string {
  const quarter = '一二三四'[Math.ceil(Number(date.slice(5, 7)) / 3) - 1]
  return quarter ? `${date.slice(0, 4)}${quarter}季度` : ''
}

/** "沈予安 · 杭州三组 · 杭州" */
export const joinNames = (...names: string[]) => names.filter(Boolean).join(' · ')
