/*
 * Compares the parts of the shadow for several depths and stages of a press, including a depth
 * beyond the table; the fractions need to agree only to about four decimals.
 */
import { shadowStyle } from './shadowStyle'

// Half pressed at depth 4, the level is 3 and its blur 5, so the radius is 4 * 15 / 37 + 1 =
// 2.6216.
test.each([
  ['at rest', 4, 0, { height: 2, opacity: 0.2522, radius: 3.8378, elevation: 5 }],
  ['half pressed', 4, 0.5, { height: 2, opacity: 0.2348, radius: 2.6216, elevation: 4 }],
  ['pressed', 4, 1, { height: 1, opacity: 0.2174, radius: 2.2162, elevation: 3 }],
  ['lying flat', 0, 1, { height: 1, opacity: 0.1826, radius: 1, elevation: 1 }],
  ['higher than the table', 30, 0, { height: 12, opacity: 0.5826, radius: 16, elevation: 24 }],
])('the shadow of a card %s', (_case, depth, pressed, expected) => {
  const { shadowOffset, shadowOpacity, shadowRadius, elevation } = shadowStyle(depth, pressed)
  expect({ height: shadowOffset.height, elevation }).toEqual({ height: expected.height, elevation: expected.elevation })
  expect(shadowOpacity).toBeCloseTo(expected.opacity, 4)
  expect(shadowRadius).toBeCloseTo(expected.radius, 4)
})
