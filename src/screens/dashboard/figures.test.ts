/*
 * Checks the dashboard's formatters in one table, with nulls, zeros and signs side by side.
 */
import { formatCount, formatFixedRate, formatNewCount, formatRate, formatStockScale, quarterName } from './figures'
import { BarChartType, measures } from './trends/measures'

// A zero is "--" as a change but "0" as a count. formatFixedRate is called directly, since map
// would pass it the index as its number of decimals.
test.each([
  ['what a month has brought', [1234.5, -500, 0, null].map(formatStockScale), ['+1,234.50', '-500.00', '--', '--']],
  ['new friends', [12, 0, null].map(formatNewCount), ['+12', '--', '--']],
  ['counts', [1234, 0, null].map(formatCount), ['1,234', '0', '--']],
  ['rates', [1.2, 0.12345, null].map(formatRate), ['120%', '12.35%', '--']],
  ['rates that stand in columns', [formatFixedRate(0.5, 0), formatFixedRate(0.18, 1)], ['50%', '18.0%']],
  ['quarters', ['2023-08-31', '2024-01', ''].map(quarterName), ['2023三季度', '2024一季度', '']],
  ['a month of the trend', [12, 0, null].map(measures[BarChartType.NewCustomerNum].format), ['+12', '0', '--']],
])('%s', (_case, shown, expected) => expect(shown).toEqual(expected))
