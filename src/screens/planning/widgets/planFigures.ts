/** A bar's length in percent of its track. Small amounts still get a visible bar. */
export function getWidth(value: number, scale: number): number {
  const width = Math.min((value * 100) / scale, 100)
  return width > 0 ? Math.max(width, 8) : 0
}
