/*
 * Checks which groups each permission opens, how the month choices are counted back, and how a
 * list that is out of order is split by month.
 */
import { LoginPermissionType } from '@/core/requests/dashboard'
import { byMonth, monthOptions, visibleGroups } from './programFilters'

test.each([
  ['a plain advisor', LoginPermissionType.LCS, ['1']],
  ['an institutional advisor', LoginPermissionType.TG, ['1', '2']],
  ['a leader', LoginPermissionType.FZR, ['1', '2', '3']],
  ['both in one', LoginPermissionType.FZR_TG, ['1', '2', '3']],
  ['one whose rights are unknown', undefined, ['1']],
])('%s sees the programmes of %s', (_who, permission, groups) => expect(visibleGroups(permission)).toEqual(groups))

test('the months run backwards from the last day of a long one', () => {
  // Month 2 is March. Going back one month with the day kept would ask for 31 February, which
  // JavaScript turns into 3 March, so March would come twice and February would be missing.
  const months = monthOptions(new Date(2030, 2, 31)).map(({ value }) => value)
  expect(months.slice(0, 4)).toEqual(['', '2030-03', '2030-02', '2030-01'])
  expect(months.at(-1)).toBe('2029-04')
})

test('a month that comes again gets another heading', () => {
  const program = { marketingProgramName: '', programState: '1', programContent: '' }
  const published = ['2030-03-20', '2030-03-01', '2030-02-10', '2030-03-05']
  const months = byMonth(published.map((publishTime) => ({ ...program, publishTime })))
  expect(months.map(({ month, data }) => [month, data.length])).toEqual([
    ['2030-03', 2],
    ['2030-02', 1],
    ['2030-03', 1],
  ])
})
