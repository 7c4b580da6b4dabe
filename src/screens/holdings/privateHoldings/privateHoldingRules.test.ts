/*
 * Covers the choice of texts and the edge cases in which no chart or date can be made.
 */
import { drawableValues, lockText, netValueDay } from './privateHoldingRules'

// The unit is an index into a list of five texts, so 5 falls outside it.
test.each([
  ['12', '2', '12个月'],
  [0, 0, '无'],
  [1, 4, '不限'],
  [3, 5, '--'],
  [3, null, '--'],
  [null, 4, '--'],
])('a lock of %p in unit %p', (lockPeriod, periodType, expected) =>
  expect(lockText({ lockPeriod, periodType })).toBe(expected),
)

/**
 * Uses the index as the day.
 */
const prices = (...values: number[]) => values.map((netValue, index) => ({ valueDate: index, netValue }))

test('a chart begins with the oldest price', () => {
  expect(drawableValues(prices(1.2, 1.1, 1))?.map(({ netValue }) => netValue)).toEqual([1, 1.1, 1.2])
})

// A first row of 0 is enough to refuse the chart.
test.each([
  ['no price', prices()],
  ['a single price', prices(1)],
  ['a price that never moved', prices(1.023, 1.023, 1.023)],
  ['no latest price', prices(0, 1)],
])('%s makes no chart', (_case, rows) => expect(drawableValues(rows)).toBeNull())

// Without a hyphen the whole text stays.
test.each([
  ['2024-03-15', '03-15'],
  ['20240315', '20240315'],
  ['', '--'],
])('the day of %p', (date, expected) => expect(netValueDay(date)).toBe(expected))
