/**
 * Turns grid indexes, counted row by row from 0, into points and back, and reorders a list of keys
 * by such an index.
 */
export type CellLayout = { columns: number; width: number; height: number; gap: number }

export function cellPlace(index: number, { columns, width, height, gap }: CellLayout) {
  'worklet'
  return { x: (index % columns) * (width + gap), y: Math.floor(index / columns) * (height + gap) }
}

/** The place nearest to a cell that is dragged to this point. */
export function nearestCell(x: number, y: number, count: number, { columns, width, height, gap }: CellLayout) {
  'worklet'
  const column = Math.min(Math.max(Math.round(x / (width + gap)), 0), columns - 1)
  const row = Math.max(Math.round(y / (height + gap)), 0)
  // The last row may be partly filled: of 7 cells in 4 columns, row 1 and column 3 give 7, which
  // becomes 6. A `count` of 0 gives -1.
  return Math.min(row * columns + column, count - 1)
}

export function movedTo(order: readonly string[], key: string, index: number): string[] {
  'worklet'
  // `index` is a place in the list without the key, so the key has to be taken out before the list
  // is cut.
  const others = order.filter((each) => each !== key)
  return [...others.slice(0, index), key, ...others.slice(index)]
}
