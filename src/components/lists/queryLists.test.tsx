/*
 * Runs a real infinite query under `QueryFlatList` and checks which pages are requested, and when.
 * The query function leaves its promises open in `answers`, so a test settles them itself, between
 * calls to the list's own refresh and end handlers. The order of those steps is what is tested.
 */
import { notifyManager, QueryClient, QueryClientProvider, useInfiniteQuery } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { FlatList, RefreshControl, Text } from 'react-native'
import { getInfiniteQueryNextPage } from '@/core/query/queryClient'
import { QueryFlatList } from './QueryFlatList'

type Answer = { resolve: (rows: string[]) => void; reject: (error: object) => void; page: string }
/**
 * Requests in the order in which they were made. The helpers settle the last one, and `open`
 * empties the array, so that `asked` starts afresh.
 */
const answers: Answer[] = []

function List() {
  const result = useInfiniteQuery({
    queryKey: ['list'],
    initialPageParam: '1',
    queryFn: ({ pageParam }) =>
      new Promise<{ total: number; rows: string[] }>((resolve, reject) =>
        answers.push({ page: pageParam, resolve: (rows) => resolve({ total: 3, rows }), reject }),
      ),
    getNextPageParam: getInfiniteQueryNextPage,
  })
  return <QueryFlatList result={result} renderItem={({ item }) => <Text>{item}</Text>} />
}

beforeAll(() => {
  jest.useFakeTimers()
  notifyManager.setScheduler(queueMicrotask) // makes `act` wait for changes of queries
})

function open() {
  answers.length = 0
  // Without retries a rejection shows as an error at once and adds no request of its own to
  // `asked`.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Number.POSITIVE_INFINITY } } })
  render(
    <QueryClientProvider client={client}>
      <List />
    </QueryClientProvider>,
  )
}
const refresh = () => act(async () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
const reachEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached())
const failLast = () => act(async () => answers.at(-1)?.reject({ message: 'x' }))
const answerLast = (rows: string[]) =>
  act(async () => {
    answers.at(-1)?.resolve(rows)
    await jest.advanceTimersByTimeAsync(0)
  })
const asked = () => answers.map(({ page }) => page).join()

test('the end that is reached while a list loads anew brings the next page, but not after a failure', async () => {
  open()
  await answerLast(['a'])
  await refresh()
  await reachEnd()
  // Both ends fall into the running refresh. Its reply brings one page, as before, so page 2 is
  // requested afterwards, and just once for the two calls.
  await reachEnd()
  await answerLast(['a'])
  expect(asked()).toBe('1,1,2')
  await failLast()
  expect(asked()).toBe('1,1,2')
})

test('a paged query fails, is tapped, reaches its end and is refreshed', async () => {
  open()
  const tap = async (text: string) => fireEvent.press(await screen.findByText(text))

  await failLast()
  await tap('似乎网络在开小差，点击继续加载')
  await answerLast(['a', 'b'])
  await screen.findByText('上拉加载更多')
  await reachEnd()
  await reachEnd()
  await failLast()
  expect(screen.getByText('b')).toBeTruthy()
  await tap('似乎网络在开小差，点击继续加载')
  await answerLast(['c'])
  await screen.findByText('暂无更多内容')
  await reachEnd()
  expect(asked()).toBe('1,1,2,2')

  // After a failed refresh the rows stay. The next tap refreshes again, because there is no further page.
  await refresh()
  // A refresh of an infinite query loads its pages one after the other. Page 1 fails, so page 2 is
  // not requested, and the tap adds another 1.
  await failLast()
  await tap('似乎网络在开小差，点击继续加载')
  expect(asked()).toBe('1,1,2,2,1,1')
})
