import { ringArcs } from '@/components/ringArcs'
import { lappingArcs } from './premiumRing'

const centre = { x: 65, y: 65 }

test.each([
  ['the first is the largest', { a: 0.5, b: 0.3, c: 0.2 }, 'acb'],
  ['one in the middle is', { a: 0.25, b: 0.5, c: 0.25 }, 'bac'],
  ['of two equal ones the first counts', { a: 0.4, b: 0.4, c: 0.2 }, 'acb'],
])('%s', (_case, shares, order) => {
  const arcs = ringArcs(
    Object.entries(shares).map(([color, value]) => ({ color, value })),
    centre,
    51.2,
  )
  const ring = lappingArcs(arcs, centre, 51.2)
  const largest = ring.arcs[0]!
  expect(ring.arcs.map(({ color }) => color).join('')).toBe(order)
  expect(ring.end).toMatchObject({ color: largest.color, angle: largest.angle / 2 })
  expect(ring.end.endAngle).toBeCloseTo(largest.endAngle)
})
