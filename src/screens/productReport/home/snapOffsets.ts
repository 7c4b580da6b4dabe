/** The top of each page except the first, as far as the heights above it are known. */
export function pageTops(heights: readonly (number | undefined)[]): number[] {
  const tops: number[] = []
  for (const height of heights) {
    if (!height) break
    tops.push((tops.at(-1) ?? 0) + height)
  }
  return tops
}

/**
 * The positions at which scrolling ends: the top of each page, and the bottom of those that are higher than the view.
 */
export function snapOffsets(heights: readonly (number | undefined)[], viewHeight: number): number[] {
  return pageTops(heights).flatMap((next, index) => (heights[index]! > viewHeight ? [next - viewHeight, next] : [next]))
}
