/*
 * Pins both edges: no investors means no rate, and 60 itself is not low.
 */
import { retention } from './retention'

test.each([
  ['nobody has invested', 0, 10, null],
  ['a rate is low below 60', 5, 59.9, { rate: 59.9, isLow: true }],
  ['60 is enough', 5, 60, { rate: 60, isLow: false }],
])('%s', (_case, investors, rate, expected) => expect(retention(investors, rate)).toEqual(expected))
