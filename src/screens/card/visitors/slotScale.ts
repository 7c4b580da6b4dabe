/** Six values from 0 to somewhat above the highest count. Visits are whole, so all of them are too. */
export function slotScale(counts: number[]): number[] {
  const highest = Math.max(0, ...counts)
  const least = highest < 5 ? 1 : (highest * 1.2) / 5
  const power = 10 ** Math.floor(Math.log10(least))
  const step = Math.ceil(least / power) * power
  return [0, 1, 2, 3, 4, 5].map((place) => place * step)
}
