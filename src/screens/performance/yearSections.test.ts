/*
 * Pins down how months are grouped by year and how a month's date and total become text.
 */
import { listPayMonth, listStudioMonth, yearSections } from './yearSections'

test('a year goes on in its section when the next page brings more of it', () => {
  // 2020 stands between two months of 2021, so the test fails if only neighbours are merged.
  const months = ['2021-12', '2020-12', '2021-11']
  expect(yearSections(months, (month) => month.slice(0, 4))).toEqual([
    { year: '2021', data: ['2021-12', '2021-11'] },
    { year: '2020', data: ['2020-12'] },
  ])
})

test.each([
  ['a month', { dataDate: '2021-03', total: '1234.5' }, { year: '2021', name: '03月', total: '1,234.50元' }],
  ['no total', { dataDate: '2021-03' }, { year: '2021', name: '03月', total: '--元' }],
  ['a date in one piece', { dataDate: '往年', total: 0 }, { year: '往年', name: '往年', total: '0.00元' }],
])('pay: %s', (_case, month, expected) => expect(listPayMonth(month)).toEqual(expected))

// The number 0 counts as no total, but the string '0' is shown as 0.00. Months lose their leading
// zero here, unlike in pay.
test.each([
  ['2024-03', 5, '3月', '5.00元'],
  ['11', 0, '11月', '--元'],
  [undefined, '0', '--月', '0.00元'],
])('studio: month %s with %s', (commissionMonth, monthIncome, name, total) =>
  expect(listStudioMonth({ commissionYear: 2024, commissionMonth, monthIncome })).toEqual({
    year: '2024',
    name,
    total,
  }),
)
