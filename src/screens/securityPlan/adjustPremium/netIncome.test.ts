/*
 * Pins the rounding, where 6250 * 10 / 5000 = 12.5 gives 13, and the null for unknown input.
 */
import { shareOfNetIncome } from './netIncome'

test.each([
  ['6000', 5000, 12],
  ['6250', 5000, 13],
  ['0', 5000, 0],
  ['', 5000, null],
  ['6000', 0, null],
  ['6000', null, null],
])('a premium of "%s" where %s is suggested', (premium, suggested, share) =>
  expect(shareOfNetIncome(premium, suggested)).toBe(share),
)
