/**
 * Keys for rows that a server may send twice, as it does with a row that has moved to a later page while the list was
 * read. Views with the same key would be taken for one, and one of the rows would stay blank.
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
