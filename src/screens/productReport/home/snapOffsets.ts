/** Where each page but the first begins, as far as the heights of those above it are known. */
export function pageTops(heights: readonly (number | undefined)[]): number[] {
  const tops: number[] = []
  for (const height of heights) {
    if (!height) break
    tops.push((tops.at(-1) ?? 0) + height)
  }
  return tops
}

/** Scrolling comes to rest at the top of a page, and at the foot of one that is higher than the view. */
export function snapOffsets(heights: readonly (number | undefined)[], viewHeight: number): number[] {
  return pageTops(heights).flatMap((next, index) => (heights[index]! > viewHeight ? [next - viewHeight, next] : [next]))
}
