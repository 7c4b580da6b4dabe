import type { RingArc } from './ringArcs'

/** The quarters of a ring, clockwise from twelve o'clock. */
const ringQuarters = ['rightUp', 'rightDown', 'leftDown', 'leftUp'] as const
export type RingLabel = {
  quarter: (typeof ringQuarters)[number]
  /** Where the label stands, and where the middle of its arc lies, clockwise from twelve o'clock. */
  angle: number
  middle: number
}

const QUARTER = Math.PI / 2

/** Labels around a ring keep to the quarter of their arc's middle and spread evenly in it, so that none covers another. */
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
