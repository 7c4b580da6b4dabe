/**
 * The heights of the bars of held and suggested cash, as parts of the higher one. The lower bar never disappears, and
 * neither does the gap up to the suggestion.
 */
export function parseCashRatio(held: number, suggested: number): { currentRatio: number; suggestRatio: number } {
  if (held === 0) return { currentRatio: 0, suggestRatio: 1 }
  if (held > suggested) return { currentRatio: 1, suggestRatio: Math.max(0.05, suggested / held) }
  if (held === suggested) return { currentRatio: 1, suggestRatio: 1 }
  return { currentRatio: Math.max(0.05, Math.min(0.93, held / suggested)), suggestRatio: 1 }
}
