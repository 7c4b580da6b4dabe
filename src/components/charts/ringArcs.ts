export type Point = { x: number; y: number }
export type RingItem = { value: number; color: string }
export type RingArc = {
  color: string
  /** The path of the arc, to be drawn as a stroke. */
  d: string
  /** In radians, clockwise from the top. */
  startAngle: number
  endAngle: number
  angle: number
  arcLength: number
}

/** A little less than a full turn. An arc that ends exactly where it begins would not be drawn. */
const TURN = 1.99999 * Math.PI

export function ringPoint({ x, y }: Point, radius: number, angle: number): Point {
  return { x: x + radius * Math.sin(angle), y: y - radius * Math.cos(angle) }
}

/**
 * The shares of a whole as arcs, one after the other clockwise. Negative values have no share, and if there is nothing
 * to show there is one grey ring.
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
