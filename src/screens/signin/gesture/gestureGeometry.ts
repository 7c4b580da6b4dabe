export type Point = { x: number; y: number }
export type CircleRecord = Point & { isActive: boolean }
export type Segment = { start: Point; end: Point }

export function isEquals(p: Point, q: Point): boolean {
  return p.x === q.x && p.y === q.y
}

/**
 * Puts a horizontal stroke that lies at `start` between the two points: its length, the translation, and the rotation
 * about its own centre in radians.
 */
export function getTransform(start: Point, end: Point): { d: number; a: number; x: number; y: number } {
  const dx = end.x - start.x
  const dy = end.y - start.y
  const d = Math.hypot(dx, dy)
  return { d, a: Math.atan2(dy, dx), x: (dx - d) / 2, y: dy / 2 }
}

/** Three rows of three in a square of ten radii: rings, gaps and margins are equally wide. */
export function generateDefalutCircles(radius: number): CircleRecord[] {
  const places = [2, 5, 8].map((steps) => steps * radius)
  return places.flatMap((y) => places.map((x) => ({ x, y, isActive: false })))
}

/**
 * The ids of the circles that the finger came across between two reports, in its order. A quick finger is reported far
 * apart, and must not skip a point for it.
 */
export function pointsAlong({ start, end }: Segment, radius: number): string[] {
  const { d } = getTransform(start, end)
  return generateDefalutCircles(radius)
    .map((circle, index) => {
      const along = d && ((circle.x - start.x) * (end.x - start.x) + (circle.y - start.y) * (end.y - start.y)) / d
      const at = Math.min(Math.max(along, 0), d)
      const share = d && at / d
      const nearest = { x: start.x + (end.x - start.x) * share, y: start.y + (end.y - start.y) * share }
      return { id: String(index + 1), at, distance: Math.hypot(circle.x - nearest.x, circle.y - nearest.y) }
    })
    .filter(({ distance }) => distance <= radius)
    .sort((one, other) => one.at - other.at)
    .map(({ id }) => id)
}
