/** Where each page but the first begins, as far as the heights of those above it are known. */
export function snapOffsets(heights: readonly (number | undefined)[]): number[] {
  const offsets: number[] = []
  for (const height of heights) {
    if (!height) break
    offsets.push((offsets.at(-1) ?? 0) + height)
  }
  return offsets
}
