/** How much of its track a bar fills, in percent. What is there at all can be seen. */
export function getWidth(value: number, scale: number): number {
  const width = Math.min((value * 100) / scale, 100)
  return width > 0 ? Math.max(width, 8) : 0
}
