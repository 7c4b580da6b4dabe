export type RollDirection = 'up' | 'down'

/** The row that shows first. */
export const firstRow = (direction: RollDirection, count: number) => (direction === 'up' ? count : 1)

/**
 * The next roll of the ticker. Its column holds the last item, all items in order and the first once more:
 * at an end it goes on from the same item at the other, and nobody sees it jump.
 */
export function tickerRoll(direction: RollDirection, row: number, count: number): { from: number; to: number } {
  if (direction === 'up') {
    const from = row > count ? 1 : row
    return { from, to: from + 1 }
  }
  const from = row < 1 ? count : row
  return { from, to: from - 1 }
}
