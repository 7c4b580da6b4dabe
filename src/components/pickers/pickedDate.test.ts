/*
 * Checks that an incomplete selection opens on 1 January 1990, that this year is raised to 2004 if
 * the wheel begins there, and that a day beyond the end of February is cut.
 */
import { openingDate, pickedDate } from './pickedDate'

const years = { yearStart: 1900, yearEnd: 2030 }

test.each([
  ['the chosen day', { selectedYear: 2001, selectedMonth: 2, selectedDay: 3 }, years, '2001-02-03'],
  ['no day chosen', { selectedYear: 2001 }, years, '1990-01-01'],
  ['a year that the wheel does not offer', {}, { yearStart: 2004, yearEnd: 2026 }, '2004-01-01'],
])('opens on %s', (_case, selection, range, expected) => expect(openingDate(selection, range).dateStr).toBe(expected))

test('a shorter month takes its last day', () => {
  expect(pickedDate(2024, 2, 31, years)).toEqual({ year: 2024, month: 2, day: 29, dateStr: '2024-02-29' })
  expect(pickedDate(2023, 2, 29, years).day).toBe(28)
})
