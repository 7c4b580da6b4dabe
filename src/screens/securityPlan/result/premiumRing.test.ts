/*
 * Checks the painting order and the half arc added at the end. In the second case b is largest, so
 * c, a, b is reversed to b, a, c.
 */
import { generateDPs, getSpecialDP } from './premiumRing'

test.each([
  ['the first is the largest', { a: 0.5, b: 0.3, c: 0.2 }, 'acb'],
  ['one in the middle is', { a: 0.25, b: 0.5, c: 0.25 }, 'bac'],
  ['of two equal ones the first counts', { a: 0.4, b: 0.4, c: 0.2 }, 'acb'],
])('%s', (_case, shares, order) => {
  const arcs = generateDPs(Object.entries(shares).map(([color, value]) => ({ color, value })))
  const largest = arcs[0]!
  expect(arcs.map(({ color }) => color).join('')).toBe(order)
  const end = getSpecialDP(largest)
  expect(end).toMatchObject({ color: largest.color, angle: largest.angle / 2 })
  expect(end.endAngle).toBeCloseTo(largest.endAngle)
})
