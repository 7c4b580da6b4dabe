import { dateToUnixTimestamp, formatTimestamp, getNextDay, parseDateStrToSelectedDate, timestampToDate } from './dates'

test.each([
  ['2023-05-01 09:30:00', '2023-05-01 09:30'],
  ['2023-5-1', '2023-05-01 00:00'],
  ['2023/05/01 21:05', '2023-05-01 21:05'],
  ['20230501', '2023-05-01 00:00'],
  ['20230501093000', '2023-05-01 09:30'],
  [new Date(2023, 4, 1, 9, 30).getTime(), '2023-05-01 09:30'],
  [String(new Date(2023, 4, 1, 9, 30).getTime()), '2023-05-01 09:30'],
  ['2023-02-30', '--'],
  ['soon', '--'],
  ['', '--'],
  [null, '--'],
])('reads %p', (date, text) => expect(formatTimestamp(date, true)).toBe(text))

test('goes to the next day over the end of a year', () => {
  expect(getNextDay('2023-12-31 23:59:59')).toBe('2024-01-01')
})

test('a server date goes through milliseconds unchanged', () => {
  expect(timestampToDate(dateToUnixTimestamp('2023-05-01 18:30:00'), 'yyyy-MM-dd hh:mm')).toBe('2023-05-01 18:30')
})

test('a picker without a date opens today', () => {
  const today = { selectedYear: 2030, selectedMonth: 5, selectedDay: 6 }
  expect(parseDateStrToSelectedDate('', new Date(2030, 4, 6))).toEqual(today)
})
