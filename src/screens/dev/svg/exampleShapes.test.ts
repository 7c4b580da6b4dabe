/*
 * Checks the colour steps and the geometry of the gauge and the ring at their first, middle or
 * last elements.
 */
import { CENTRE, generateLines, generatePathDPs, gradient } from './exampleShapes'

// Red grows by 255 / 40 = 6.375 a step and is truncated: 6 after one step, 248 or f8 after 39.
test('colours run up to the last step before the end', () => {
  const steps = gradient('#000000', '#ff0028')
  expect([steps[0], steps[1], steps[39]]).toEqual(['#000000', '#060001', '#f80027'])
})

// Tick 18 stands at 135 + 18 * 7.5 = 270 degrees, which is straight up because y grows downwards.
test('the gauge opens at the bottom', () => {
  const lines = generateLines()
  expect(lines).toHaveLength(37)
  expect(lines[0]!.from.x).toBeLessThan(CENTRE.x)
  expect(lines[0]!.from.y).toBeCloseTo(lines[36]!.from.y)
  expect(lines[18]!.to).toEqual({ x: expect.closeTo(CENTRE.x), y: expect.closeTo(CENTRE.y - 74) })
})

test('a ring closes where it began', () => {
  const parts = generatePathDPs()
  expect(parts.at(-1)!.end).toEqual({ x: expect.closeTo(CENTRE.x), y: expect.closeTo(CENTRE.y - 60) })
})
