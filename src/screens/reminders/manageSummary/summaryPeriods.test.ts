/*
 * Pins down where periods begin and when they count as ended, using fixed local dates in place of
 * the clock. The cases sit on the boundaries: the turn of the year, the night before a Sunday, and
 * the last day of a month.
 */
import { calcuteWeekAndMonth, pickerYears } from './summaryPeriods'

/**
 * 2024-12-25 is a Wednesday, so the first week starts two days earlier, on 12-23.
 */
const periodsAt = (now: Date, begin = { beginWeekStr: '2024-12-25', beginMonthStr: '2024-11' }) =>
  calcuteWeekAndMonth(begin, now)!

test('weeks run from Monday to Sunday, across the turn of the year', () => {
  expect(periodsAt(new Date(2025, 0, 6)).week).toEqual([
    { year: '2024', label: '12.23-12.29', start: '2024-12-23' },
    { year: '2024', label: '12.30-01.05', start: '2024-12-30' },
  ])
})

// The limit is midnight at the start of Sunday: at 23:59 on Saturday the week is still left out,
// two minutes later it is in.
test.each([
  ['a Saturday night', new Date(2025, 0, 4, 23, 59), '12.23-12.29'],
  ['the Sunday that ends it', new Date(2025, 0, 5, 0, 1), '12.30-01.05'],
])('the latest week on %s', (_case, now, label) => expect(periodsAt(now).week.at(-1)?.label).toBe(label))

test.each([
  ['a Sunday', '2025-01-05', '2024-12-30'],
  ['a Monday', '2025-01-06', '2025-01-06'],
])('a beginning on %s', (_case, beginWeekStr, start) =>
  expect(periodsAt(new Date(2025, 1, 1), { beginWeekStr, beginMonthStr: '2025-01' }).week[0]?.start).toBe(start),
)

test('the running month has no summary yet', () => {
  // January 2025 is two months after November 2024: 12 + 0 - 10 = 2.
  expect(periodsAt(new Date(2025, 0, 31)).month.map(({ start }) => start)).toEqual(['2024-11', '2024-12'])
  expect(periodsAt(new Date(2024, 10, 30)).month).toEqual([])
})

test('the picker offers each year with its own months', () => {
  const years = pickerYears(periodsAt(new Date(2025, 2, 1)).month)
  expect(years.map(({ label, items }) => [label, items.map((item) => item.label)])).toEqual([
    ['2024', ['11', '12']],
    ['2025', ['01', '02']],
  ])
})
