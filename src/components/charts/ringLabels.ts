import type { RingArc } from './ringArcs'

/** The quarters of a ring, clockwise from the top. */
const ringQuarters = ['rightUp', 'rightDown', 'leftDown', 'leftUp'] as const
export type RingLabel = {
  quarter: (typeof ringQuarters)[number]
  /** The angle of the label and that of the middle of its arc, clockwise from the top. */
  angle: number
  middle: number
}

const QUARTER = Math.PI / 2

/**
 * Places the labels around a ring. Each stays in the quarter of its arc's middle, and they spread evenly there so that
 * none covers another.
 */
export function ringLabels(arcs: readonly Pick<RingArc, 'startAngle' | 'angle'>[]): RingLabel[] {
  const middles = arcs.map(({ startAngle, angle }) => startAngle + angle / 2)
  const numbers = middles.map((middle) => Math.max(0, Math.ceil(middle / QUARTER) - 1))
  return numbers.map((number, index) => {
    const place = numbers.slice(0, index).filter((other) => other === number).length
    const count = numbers.filter((other) => other === number).length
    return {
      quarter: ringQuarters[number]!,
      angle: (number + (place + 0.5) / count) * QUARTER,
      middle: middles[index]!,
    }
  })
}
