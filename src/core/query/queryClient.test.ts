import { fastStore } from '@/platform/fastStore'
import { clearQueries, getInfiniteQueryNextPage, queryClient } from './queryClient'
import { QueryKeys } from './queryKeys'

const rows = (count: number) => new Array(count).fill({})

test.each([
  ['rows are missing', 100, [30, 30, 10], '4'],
  ['all rows are there', 70, [30, 30, 10], undefined],
  ['there are none', 0, [0], undefined],
  ['the total promises more than the pages bring', 100, [30, 0], undefined],
])('the next page when %s', (_case, total, counts, next) => {
  const pages = counts.map((count) => ({ total, rows: rows(count) }))
  expect(getInfiniteQueryNextPage(pages.at(-1), pages)).toBe(next)
})

test('queries about identity numbers stay off the device', async () => {
  jest.useFakeTimers()
  await jest.advanceTimersByTimeAsync(0)
  queryClient.setQueryData([QueryKeys.CustomerHoldFunds, '110101199001010000'], 'private')
  queryClient.setQueryData([QueryKeys.WeekTrade], 'plain')
  await jest.advanceTimersByTimeAsync(3000)
  const stored = fastStore.get('QueryCache')
  expect(stored).toContain('plain')
  expect(stored).not.toMatch(/private|1101011990/)
  clearQueries()
  expect(fastStore.get('QueryCache')).toBeUndefined()
})
