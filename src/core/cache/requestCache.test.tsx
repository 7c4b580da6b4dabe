/*
 * Follows what a view shows over time by rendering `useRequest` with the real reply cache, a
 * mocked network call and fake timers. `open` holds back the answer so that the state before its
 * arrival is rendered too, and returns the states as text such as 'content OLD'. The cache is
 * emptied before each test, but carries replies from one `open` to the next within it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { asyncStore } from '@/platform/asyncStore'
import { ovlRequestCommon } from '../http/client'
import { clearCachedReplies } from './cachedReplies'
import { withLoadMoreRequest } from './requestCache'
import { useRequest } from './useRequest'

jest.mock('../http/client', () => ({ ovlRequestCommon: jest.fn() }))
jest.mock('../http/fetchClient', () => ({ request: jest.fn() }))
jest.mock('@/platform/afterInteractions', () => ({ afterInteractions: (work: () => void) => work() }))

type Reply = { data: string }
const requested = jest.mocked(ovlRequestCommon)
const format = ({ data }: Reply) => data.toUpperCase()

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  await clearCachedReplies()
})

/** Opens the view, answers it and gives the faces it showed. */
async function open(params: { id: number }, answer: () => Promise<Reply>) {
  // The answer waits 100 ms, which leaves time for the kept reply or the loading state to be
  // rendered first.
  const onItsWay = new Promise((resolve) => setTimeout(resolve, 100))
  requested.mockImplementationOnce((() => onItsWay.then(answer)) as typeof ovlRequestCommon)
  const faces: string[] = []
  const { result } = renderHook(() => {
    const request = useRequest<string, Reply>({ path: '/x', params, cacheable: 'enable', formatResultToData: format })
    faces.push(`${request.statefulType} ${request.data}`)
    return request
  })
  // Moving the clock by 0 ms lets the cache lookup finish without releasing the answer. The step
  // of 100 ms then releases it.
  await act(() => jest.advanceTimersByTimeAsync(0))
  await act(() => jest.advanceTimersByTimeAsync(100))
  return { result, faces: faces.filter((face, index) => face !== faces[index - 1]) }
}

test('shows what is kept, then the fresh reply, then that the next one failed', async () => {
  const first = await open({ id: 1 }, async () => ({ data: 'old' }))
  expect(first.faces).toEqual(['content null', 'loading null', 'content OLD'])
  jest.advanceTimersByTime(300_000) // only the copy on the device is left
  // A kept reply suppresses the loading state: 'OLD' stays visible as content until 'NEW' takes
  // its place.
  expect((await open({ id: 1 }, async () => ({ data: 'new' }))).faces).toEqual([
    'content null',
    'content OLD',
    'content NEW',
  ])
  expect((await open({ id: 1 }, () => Promise.reject(new Error()))).faces.at(-1)).toBe('error NEW')
})

test('keeps a reply under the question that it answers', async () => {
  const { result } = await open({ id: 1 }, async () => ({ data: 'one' }))
  requested.mockResolvedValueOnce({ data: 'two' })
  // The reply 'two' must be stored under id 2. Under the hook's own params it would replace 'one',
  // and the last view would end with 'error TWO'.
  await act(() => result.current.performRequest({ newParams: { id: 2 } }))
  expect((await open({ id: 1 }, () => Promise.reject(new Error()))).faces.at(-1)).toBe('error ONE')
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
  // Formatting this copy throws at `rows.map`, so it is passed over and `onError` isn't called for
  // it.
  await asyncStore.setItem('/list', '{"data":{"entries":[]}}')
  requested.mockResolvedValueOnce({ rows: ['a'] })
  expect(await load()).toEqual([['a']])
  requested.mockResolvedValueOnce({ rows: ['b'] })
  expect(await load()).toEqual([['a'], ['b']])
  requested.mockRejectedValueOnce(new Error())
  expect(await load()).toEqual([['b'], 'failed'])
})
