/**
 * Makes the keys of rows unique. A server may send a row twice if it moved to a later page in the meantime, and with
 * equal keys one of the two would stay blank.
 */
export function uniqueKeys<Row>(rows: Row[], keyOf: (row: Row, index: number) => string): string[] {
  const counts = new Map<string, number>()
  return rows.map((row, index) => {
    const key = keyOf(row, index)
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count ? `${key}#${count}` : key
  })
}
