export type Point = { x: number; y: number }
export type RingItem = { value: number; color: string }
export type RingArc = {
  color: string
  /** The arc as a path to stroke. */
  d: string
  /** In radians, clockwise from twelve o'clock. */
  startAngle: number
  endAngle: number
  angle: number
  arcLength: number
}

/** Just short of a full turn: an arc that ends where it begins would not be drawn. */
const TURN = 1.99999 * Math.PI

export function ringPoint({ x, y }: Point, radius: number, angle: number): Point {
  return { x: x + radius * Math.sin(angle), y: y - radius * Math.cos(angle) }
}

/**
 * Shares of a whole as arcs that follow one another clockwise; one grey ring when there is nothing to share. A loss has no
 * share.
 */
export function ringArcs(items: readonly RingItem[], centre: Point, radius: number): RingArc[] {
  const shareOf = ({ value }: RingItem) => Math.max(0, value)
  const sum = items.reduce((total, item) => total + shareOf(item), 0)
  if (sum === 0) return [ringArc('#E9E9E9', 0, TURN, centre, radius)]
  let startAngle = 0
  return items.map((item) => {
    const part = ringArc(item.color, startAngle, (shareOf(item) / sum) * TURN, centre, radius)
    startAngle = part.endAngle
    return part
  })
}

export function ringArc(color: string, startAngle: number, angle: number, centre: Point, radius: number): RingArc {
  const endAngle = startAngle + angle
  const from = ringPoint(centre, radius, startAngle)
  const to = ringPoint(centre, radius, endAngle)
  const isLarge = angle > Math.PI ? 1 : 0
  const d = `M ${from.x} ${from.y} A ${radius} ${radius} 0 ${isLarge} 1 ${to.x} ${to.y}`
  return { color, d, startAngle, endAngle, angle, arcLength: angle * radius }
}
