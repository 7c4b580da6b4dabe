/** Six values for the axis, from 0 to a little above the highest count. */
export function slotScale(counts: number[]): number[] {
  if (counts.length === 0) return marksTo(1)
  const highest = Math.max(...counts)
  return marksTo(highest < 5 ? 5 : highest * 1.2)
}

const marksTo = (top: number) => [0, 1, 2, 3, 4, 5].map((place) => (top / 5) * place)

/** Values that are close together are shown with a decimal. */
export function markText(mark: number, top: number): string {
  // There is room for five digits; larger numbers are shown in 万.
  if (top >= 100_000 && mark > 0) return `${markText(mark / 10_000, top / 10_000)}万`
  return String(Number(mark.toFixed(top < 25 ? 1 : 0)))
}
