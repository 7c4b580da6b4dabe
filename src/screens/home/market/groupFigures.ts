import { formatShare, withPlus } from '@/platform/formatters'

/** A portfolio's growth of the day for the table: "+1.23%" in orange, a loss in green. */
export function showGrowth(growth: number | null): { text: string; color: string } {
  if (!growth) return { text: '--', color: '#333333' }
  return { text: withPlus(formatShare(growth), growth), color: growth > 0 ? '#FF7908' : '#57B999' }
}
