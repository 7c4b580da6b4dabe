import { formatShare } from '@/platform/formatters'

/** A portfolio's growth of the day for the table: "+1.23%" in orange, a loss in green. */
export function showGrowth(growth: number | null): { text: string; color: string } {
  if (!growth) return { text: '--', color: '#333333' }
  const percent = formatShare(growth)
  return growth > 0 ? { text: `+${percent}`, color: '#FF7908' } : { text: percent, color: '#57B999' }
}
