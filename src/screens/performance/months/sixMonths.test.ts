/*
 * Checks that months are counted by the calendar, across a new year and from the 31st.
 */
import { getSixMonths } from './sixMonths'

test.each([
  ['the last day of a long month', new Date(2024, 2, 31), '2023.10 2023.11 2023.12 2024.01 2024.02 2024.03'],
  [
    'a month whose half year begins in the last one',
    new Date(2025, 1, 1),
    '2024.09 2024.10 2024.11 2024.12 2025.01 2025.02',
  ],
])('%s', (_case, today, months) => expect(getSixMonths(today)).toEqual(months.split(' ')))
