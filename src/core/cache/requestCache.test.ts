/*
 * Runs `withLoadMoreRequest` against the real reply cache with a mocked network call, and collects
 * what the callbacks receive in one array, so that rows, failure and order are checked together.
 */
import { asyncStore } from '@/platform/asyncStore'
import { ovlRequestCommon } from '../http/client'
import { clearCachedReplies } from './cachedReplies'
import { withLoadMoreRequest } from './requestCache'

jest.mock('../http/client', () => ({ ovlRequestCommon: jest.fn() }))
jest.mock('../http/fetchClient', () => ({ request: jest.fn() }))

const requested = jest.mocked(ovlRequestCommon)

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  await clearCachedReplies()
})

test('a list gets its first page twice, and survives a kept one that it cannot read', async () => {
  const load = async () => {
    const events: unknown[] = []
    await withLoadMoreRequest<string, { rows: string[] }>(
      {
        path: '/list',
        useCommomRequest: true,
        cacheableDecider: () => 'enable',
        formatOnSuccessParams: ({ rows }) => ({ total: 9, rows: rows.map((row) => row.trim()) }),
      },
      { pageToLoad: 1, onSuccess: ({ rows }) => events.push(rows), onError: () => events.push('failed') },
    )
    return events
  }
  // This copy has no `rows`, so the formatter throws on it and `getKept` yields null. The first
  // load therefore reports only ['a'], and its reply replaces the unreadable copy for the second
  // load.
  await asyncStore.setItem('/list', '{"data":{"entries":[]}}')
  requested.mockResolvedValueOnce({ rows: ['a'] })
  expect(await load()).toEqual([['a']])
  requested.mockResolvedValueOnce({ rows: ['b'] })
  expect(await load()).toEqual([['a'], ['b']])
  requested.mockRejectedValueOnce(new Error())
  expect(await load()).toEqual([['b'], 'failed'])
})
