/*
 * Checks which months tradingBars keeps, how high the bars are and how the scale is written.
 */
import { tradingBars } from './tradingBars'

/**
 * Dates run backwards from December, as tradingBars expects the latest month first. More than
 * twelve amounts would give impossible months.
 */
const months = (...amounts: unknown[]) =>
  amounts.map((STANDARD_AMOUNT, index) => ({
    DATA_DATE: `2030-${String(12 - index).padStart(2, '0')}`,
    STANDARD_AMOUNT: STANDARD_AMOUNT as number,
  }))

test('the last six months stand in their order beside a scale in ten thousands', () => {
  // June's 9,000,000 is the seventh amount and is dropped before the largest is sought, so
  // November's 600,000 fills the plot. August's negative amount gets no bar.
  const { bars, scale } = tradingBars(months(300_000, '600000', 0, null, -150_000, 60_000, 9_000_000))
  expect(bars.map(({ label }) => label)).toEqual(['07月', '08月', '09月', '10月', '11月', '12月'])
  expect(bars.map(({ share }) => share)).toEqual([0.1, 0, 0, 0, 1, 0.5])
  expect(scale).toEqual(['60.00', '48.00', '36.00', '24.00', '12', '0'])
})

test.each([
  ['small amounts keep their scale apart', [20_000], ['2.00', '1.60', '1.20', '0.80', '0.40', '0']],
  ['nothing traded', [0, 0], ['25', '20', '15', '10', '5', '0']],
])('%s', (_case, amounts, scale) => expect(tradingBars(months(...amounts)).scale).toEqual(scale))
