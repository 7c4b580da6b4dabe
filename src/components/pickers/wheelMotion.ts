// The arithmetic of a turning wheel. It runs on the UI thread, so that the wheel keeps up with the finger. Offsets are
// distances that the wheel has turned from its first row, in pixels of its circumference. A worklet must stand above
// those that call it.

export const ROW_HEIGHT = 46
export const WHEEL_HEIGHT = 5 * ROW_HEIGHT

/** Three rows and a bit above and below the middle are on the side of the wheel that can be seen. */
const RADIUS = 120

/** How the row so far from the middle is seen. */
export function rowLook(distance: number) {
  'worklet'
  const angle = Math.min(Math.max(distance / RADIUS, -Math.PI / 2), Math.PI / 2)
  const nearness = Math.cos(angle)
  return { translateY: RADIUS * Math.sin(angle), scale: nearness, opacity: nearness ** 4 }
}

export function nearestRow(offset: number, rowCount: number): number {
  'worklet'
  return Math.min(Math.max(Math.round(offset / ROW_HEIGHT), 0), Math.max(rowCount - 1, 0))
}

/** The row that is drawn at a height of the wheel. */
export function rowAt(offset: number, y: number, rowCount: number): number {
  'worklet'
  const height = Math.min(Math.max((y - WHEEL_HEIGHT / 2) / RADIUS, -1), 1)
  return nearestRow(offset + RADIUS * Math.asin(height), rowCount)
}

/** Beyond its ends the wheel follows the finger reluctantly. */
export function draggedTo(offset: number, rowCount: number): number {
  'worklet'
  const end = Math.max(rowCount - 1, 0) * ROW_HEIGHT
  const inside = Math.min(Math.max(offset, 0), end)
  return inside + (offset - inside) / 3
}

/** Where a wheel let go at a speed (pixels a second) comes to rest, and how long it takes to get there. */
export function release(offset: number, speed: number, rowCount: number): { row: number; duration: number } {
  'worklet'
  const row = nearestRow(offset + speed / 3, rowCount)
  // A cubic curve sets out with three times its mean speed: so the wheel goes on as fast as the finger left it.
  const distance = Math.abs(row * ROW_HEIGHT - offset)
  const duration = Math.abs(speed) > 200 ? (3000 * distance) / Math.abs(speed) : 0
  return { row, duration: Math.min(Math.max(duration, 250), 1000) }
}
