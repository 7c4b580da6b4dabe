// The calculations for a turning wheel. They run on the UI thread, so that the wheel keeps up with the finger. Offsets
// are distances from the first row in pixels. A worklet must be defined before those that call it.

export const ROW_HEIGHT = 46
export const WHEEL_HEIGHT = 5 * ROW_HEIGHT

/** With this radius, a little more than three rows above and below the middle are visible. */
const RADIUS = 120

/** The look of a row at a distance from the middle. */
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

/** Beyond its ends the wheel moves less than the finger. */
export function draggedTo(offset: number, rowCount: number): number {
  'worklet'
  const end = Math.max(rowCount - 1, 0) * ROW_HEIGHT
  const inside = Math.min(Math.max(offset, 0), end)
  return inside + (offset - inside) / 3
}

/** The place at which a wheel stops after it was left at a speed (in pixels a second), and the time that it takes. */
export function release(offset: number, speed: number, rowCount: number): { row: number; duration: number } {
  'worklet'
  const row = nearestRow(offset + speed / 3, rowCount)
  // A cubic curve starts with three times its average speed. With this duration, the wheel goes on as fast as the
  // finger was.
  const distance = Math.abs(row * ROW_HEIGHT - offset)
  const duration = Math.abs(speed) > 200 ? (3000 * distance) / Math.abs(speed) : 0
  return { row, duration: Math.min(Math.max(duration, 250), 1000) }
}
