/*
 * Pins down that zero, negative zero and unreadable changes count as still.
 */
import { priceTrend } from './priceTrend'

test.each([
  ['1.25', 'rise'],
  ['-0.50', 'fall'],
  ['0.00', 'still'],
  ['-0.00', 'still'],
  ['--', 'still'],
  ['', 'still'],
  ['1.2%', 'still'],
])('a change of "%s" is a %s', (change, trend) => expect(priceTrend(change)).toBe(trend))
