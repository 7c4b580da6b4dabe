/**
 * How high the bars of held and suggested cash are, as parts of the higher one. The lower one stays visible, and so does
 * the gap that is missing to the suggestion.
 */
export function parseCashRatio(held: number, suggested: number): { currentRatio: number; suggestRatio: number } {
  if (held === 0) return { currentRatio: 0, suggestRatio: 1 }
  if (held > suggested) return { currentRatio: 1, suggestRatio: Math.max(0.05, suggested / held) }
  if (held === suggested) return { currentRatio: 1, suggestRatio: 1 }
  return { currentRatio: Math.max(0.05, Math.min(0.93, held / suggested)), suggestRatio: 1 }
}
