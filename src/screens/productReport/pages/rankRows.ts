/*
 * Builds up to three rows of text for the advisor's place in a ranking, with dashes for missing
 * names and ranks.
 */
import type { CapacityRankData } from '@/core/requests/weeklyReport'
import { formatWan } from '@/platform/formatters'

export type RankRow = { name: string; amount: string; rank: string; isMe: boolean }

/** The advisor's row between those of the neighbours in the ranking, if there are any. */
export function rankRows(rank: CapacityRankData): RankRow[] {
  const row = (name: string, amount: number | null, place: number | null, isMe = false): RankRow => ({
    name: name || '--',
    amount: formatWan(amount),
    rank: String(place ?? '--'),
    isMe,
  })
  const above = row(rank.previousShopmngName, rank.previousAllAmount, rank.previousShopmngRank)
  const own = row('我', rank.allAmount, rank.shopmngRank, true)
  const below = row(rank.nextShopmngName, rank.nextAllAmount, rank.nextShopmngRank)
  // Rank 1 has nobody above, so that row is dropped.
  if (rank.shopmngRank === 1) return [own, below]
  // A nameless neighbour with a rank still gets a row as "--"; only an empty name together with a
  // null rank means there is none.
  const hasBelow = rank.nextShopmngName !== '' || rank.nextShopmngRank !== null
  return hasBelow ? [above, own, below] : [above, own]
}
