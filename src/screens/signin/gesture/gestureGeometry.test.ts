/*
 * Checks which points a finger's movement comes across, and that the transform sets a stroke
 * between its ends.
 */
import { getTransform, pointsAlong } from './gestureGeometry'

// Rings of radius 10 stand at 20, 50 and 80.
const [first, fifth] = [
  { x: 20, y: 20 },
  { x: 50, y: 50 },
]

// At x = 35 the finger stays 15 away from the centres at 20 and 50, more than the radius of 10, so
// no point is expected.
test.each([
  ['a quick finger skips no point', { start: first, end: { x: 80, y: 20 } }, '123'],
  ['in the order in which it came', { start: { x: 85, y: 85 }, end: first }, '951'],
  ['a finger at rest is on its point', { start: fifth, end: fifth }, '5'],
  ['between the rings there is nothing', { start: { x: 35, y: 0 }, end: { x: 35, y: 100 } }, ''],
])('%s', (_case, segment, pattern) => expect(pointsAlong(segment, 10).join('')).toBe(pattern))

test('a stroke turned about its centre runs from one point to the other', () => {
  const { d, a, x, y } = getTransform(first, { x: 20, y: 80 })
  expect([d, a]).toEqual([60, Math.PI / 2])
  expect([first.x + d / 2 + x, first.y + y]).toEqual([20, 50])
})
