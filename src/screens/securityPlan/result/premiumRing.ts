import { type RingArc, type RingItem, ringArc, ringArcs } from '@/components/charts/ringArcs'

export const RING_SIZE = 130
const CENTRE = { x: RING_SIZE / 2, y: RING_SIZE / 2 }
const RADIUS = 51.2

/** Arcs with round ends in the order of painting: the largest first, then each over the end of the one before. */
export function generateDPs(data: RingItem[]): RingArc[] {
  const arcs = ringArcs(data, CENTRE, RADIUS)
  const largest = arcs.reduce((best, arc, index) => (arc.angle > arcs[best]!.angle ? index : best), 0)
  return [...arcs.slice(largest + 1), ...arcs.slice(0, largest + 1)].reverse()
}

/**
 * The second half of the largest arc, painted once more at the end: the last arc would cover the beginning of the
 * first.
 */
export const getSpecialDP = ({ color, endAngle, angle }: RingArc): RingArc =>
  ringArc(color, endAngle - angle / 2, angle / 2, CENTRE, RADIUS)
