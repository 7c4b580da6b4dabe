import { type Point, type RingArc, ringArc } from '@/components/ringArcs'

/**
 * The order in which arcs with round ends are painted, so that each laps over the one before it. The ring has no first
 * arc: it begins with the largest, and ends with that one's second half.
 */
export function lappingArcs(arcs: RingArc[], centre: Point, radius: number): { arcs: RingArc[]; end: RingArc } {
  const largest = arcs.reduce((best, arc, index) => (arc.angle > arcs[best]!.angle ? index : best), 0)
  const { color, endAngle, angle } = arcs[largest]!
  return {
    arcs: [...arcs.slice(largest + 1), ...arcs.slice(0, largest + 1)].reverse(),
    end: ringArc(color, endAngle - angle / 2, angle / 2, centre, radius),
  }
}
