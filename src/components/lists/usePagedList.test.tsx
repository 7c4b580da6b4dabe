/*
 * Drives `usePagedList` with a loader that records its calls and leaves them open, so that a test
 * can answer them late, twice or out of order. `openList` mounts the hook and returns helpers that
 * act on it and sum up its state as one line of text. Loads are addressed by their position in
 * `loads`, which is the order in which the hook made them.
 */
import { act, renderHook } from '@testing-library/react-native'
import { createRef } from 'react'
import { AllLoadType, type PageReply } from './pagedList'
import {
  type LoadMoreListController,
  type PageCallbacks,
  type PagedListOptions,
  type PageLoad,
  usePagedList,
} from './usePagedList'

// Runs the postponed work at once, so that a load is recorded within the `act` that causes it.
jest.mock('@/platform/afterInteractions', () => ({ afterInteractions: (work: () => void) => work() }))

/**
 * `question` is the prop of the render whose loader was called. It shows which version of `onLoad`
 * the hook has used.
 */
type Load = PageLoad & PageCallbacks<string> & { question: string }

/** Opens a list whose loader answers when the test says so. */
async function openList(options: Partial<PagedListOptions<string>> = {}) {
  const loads: Load[] = []
  const controller = createRef<LoadMoreListController<string>>()
  const { result, rerender } = renderHook(
    ({ question }: { question: string }) =>
      usePagedList<string>({
        firstPageNum: 1,
        pageSize: 2,
        maxPageNum: 1,
        allLoadType: AllLoadType.Default,
        autoLoad: true,
        controller,
        // Null leaves the answer to the test, which gives it through `onSuccess` or `onError`. A
        // loader may also return its page, as a later test does.
        onLoad: async (load) => {
          loads.push({ ...load, question })
          return null
        },
        ...options,
      }),
    { initialProps: { question: 'Ada' } },
  )
  // Lets the automatic first load, and a promise that the loader has already settled, take effect
  // before the test looks.
  await act(async () => {})
  return {
    loads,
    controller,
    asked: () => loads.map(({ question, pageToLoad }) => `${question} ${pageToLoad}`),
    // Gives for example 'a b | content | none | refreshing'. Without rows the text begins with ' |
    // '.
    shown: () => {
      const { rows, face, footer, isRefreshing } = result.current.list
      return [rows.join(' '), face, footer, ...(isRefreshing ? ['refreshing'] : [])].join(' | ')
    },
    ask: (question: string) => act(async () => rerender({ question })),
    reload: () => act(async () => controller.current?.reload()),
    pull: () => act(async () => result.current.reload(true)),
    reachEnd: () => act(async () => result.current.loadMore(false)),
    tapFailedFooter: () => act(async () => result.current.loadMore(true)),
    // The callbacks of a load stay usable after its first answer, so a test can call them again
    // for a stored copy or a late reply.
    answer: (load: number, page: PageReply<string>) => act(async () => loads[load]!.onSuccess(page)),
    fail: (load: number) => act(async () => loads[load]!.onError()),
  }
}

// With a page size of 2 and a total of 3, one page covers 2 rows and is not the end, while two
// pages cover 4 and are. A missing total becomes NaN, which no count reaches, so there the empty
// third page ends the list. The totals of 9 in the other cases show that their rules ignore it.
test.each<[string, Partial<PagedListOptions<string>>, PageReply<string>[], string]>([
  [
    'total reached by the pages',
    {},
    [
      { total: 3, rows: ['a', 'b'] },
      { total: 3, rows: ['c'] },
    ],
    'a b c',
  ],
  ['total as text, pages from 0', { firstPageNum: 0 }, [{ total: '2', rows: ['a', 'b'] }], 'a b'],
  ['no total: an empty page ends it', {}, [{ rows: ['a', 'b'] }, { rows: ['c', 'd'] }, { rows: [] }], 'a b c d'],
  [
    'a page that is not full',
    { allLoadType: AllLoadType.WithoutTotal },
    [
      { total: 9, rows: ['a', 'b'] },
      { total: 9, rows: ['c'] },
    ],
    'a b c',
  ],
  [
    'the last page by number',
    { allLoadType: AllLoadType.MaxPage, maxPageNum: 2 },
    [
      { total: 9, rows: ['a', 'b'] },
      { total: 9, rows: ['c', 'd'] },
    ],
    'a b c d',
  ],
  ['one page only', { allLoadType: AllLoadType.NoPagination }, [{ total: 9, rows: ['a', 'b'] }], 'a b'],
])('knows its end: %s', async (_case, options, pages, rows) => {
  const list = await openList(options)
  for (const [index, page] of pages.entries()) {
    // For the first page both calls are ignored, since the automatic load is still open. Later the
    // first call requests the next page and the second finds that request running.
    await list.reachEnd()
    await list.reachEnd()
    expect(list.loads).toHaveLength(index + 1)
    await list.answer(index, page)
  }
  await list.reachEnd()
  expect(list.loads).toHaveLength(pages.length)
  // The requested pages must follow each other without a gap from `firstPageNum`, whether that is
  // 0 or 1.
  expect(list.loads.map(({ pageToLoad }) => pageToLoad - (options.firstPageNum ?? 1))).toEqual([...pages.keys()])
  expect(list.shown()).toBe(`${rows} | content | done`)
})

describe('the latest question wins', () => {
  test('a reload asked for while the first page loads runs when that page has come, and only its answer shows', async () => {
    const list = await openList()
    await list.ask('Bo')
    await list.reload()
    await list.ask('Cy')
    // Takes the place of Bo's waiting reload, as a list keeps just one. Bo is therefore never
    // loaded.
    await list.reload()
    expect(list.asked()).toEqual(['Ada 1'])
    await list.answer(0, { total: 1, rows: ['ada'] })
    expect(list.asked()).toEqual(['Ada 1', 'Cy 1'])
    // Ada's row is dropped because a newer reload has been asked for. Her answer merely ends the
    // request and lets Cy's begin.
    expect(list.shown()).toBe(' | loading | none')
    await list.answer(1, { total: 1, rows: ['cy'] })
    // Neither a late answer nor a late failure of load 0 may change the list, as it belongs to an
    // earlier reload.
    await list.answer(0, { total: 1, rows: ['ada, late'] })
    await list.fail(0)
    expect(list.shown()).toBe('cy | content | done')
  })

  test('pulling down while a further page loads', async () => {
    const list = await openList()
    await list.answer(0, { total: 9, rows: ['a', 'b'] })
    await list.reachEnd()
    await list.pull()
    expect(list.shown()).toBe('a b | content | none | refreshing')
    // The failure concerns a page from before the pull, so it shows no error and just starts the
    // waiting refresh.
    await list.fail(1)
    expect(list.loads[2]).toMatchObject({ pageToLoad: 1, isPullToRefresh: true })
    // The answer to a new reload replaces all rows, so 'b' disappears instead of staying behind
    // the new page.
    await list.answer(2, { total: 9, rows: ['new', 'a'] })
    expect(list.shown()).toBe('new a | content | dragToLoadMore')
    await list.pull()
    await list.answer(3, { total: 0, rows: [] })
    expect(list.shown()).toBe(' | empty | done')
  })

  test('further pages are asked for with what the list was loaded with', async () => {
    const list = await openList()
    await list.answer(0, { total: 9, rows: ['a', 'b'] })
    // Changes the prop without a reload. Page 2 must still use Ada's loader, or the list would mix
    // rows of two searches; the reload at the end picks up the new one.
    await list.ask('typed, not yet searched')
    await list.reachEnd()
    await list.answer(1, { total: 9, rows: ['c', 'd'] })
    await list.reload()
    expect(list.asked()).toEqual(['Ada 1', 'Ada 2', 'typed, not yet searched 1'])
  })
})

test('a stored copy of the first page gives way to the server’s, whatever has been loaded since', async () => {
  const list = await openList()
  await list.answer(0, { total: 6, rows: ['old a', 'old b'] })
  await list.reachEnd()
  await list.answer(1, { total: 6, rows: ['c', 'd'] })
  await list.reachEnd()
  // Load 0 answers a second time while page 3 is loading. The first 2 rows are exchanged, 'c' and
  // 'd' stay behind them, and the footer remains 'loading' because the open request is another
  // one.
  await list.answer(0, { total: 6, rows: ['a', 'b'] })
  expect(list.shown()).toBe('a b c d | content | loading')
  await list.answer(2, { total: 6, rows: ['e', 'f'] })
  expect(list.shown()).toBe('a b c d e f | content | done')
})

test('a failed first page is loaded again, a failed further page only at a tap', async () => {
  const list = await openList()
  await list.fail(0)
  expect(list.shown()).toBe(' | error | none')
  await list.reload()
  await list.answer(1, { total: 3, rows: ['a', 'b'] })
  await list.reachEnd()
  await list.fail(2)
  expect(list.shown()).toBe('a b | content | error')
  // After a failure, reaching the end requests nothing, so there are still 3 loads. The tap then
  // asks for page 2 again, because a failed page does not advance the list.
  await list.reachEnd()
  expect(list.loads).toHaveLength(3)
  await list.tapFailedFooter()
  await list.answer(3, { total: 3, rows: ['c'] })
  expect(list.asked()).toEqual(['Ada 1', 'Ada 1', 'Ada 2', 'Ada 2'])
  expect(list.shown()).toBe('a b c | content | done')
})

// The loader settles its own promise here. A rejection counts as a failed page, except for the
// message about a missing account, which shows an empty list that has ended.
test.each<[string, () => Promise<PageReply<string>>, string]>([
  ['gives back its page', async () => ({ total: 1, rows: ['a'] }), 'a | content | done'],
  ['throws', () => Promise.reject(new Error('no rows in the reply')), ' | error | none'],
  ['asks about a missing account', () => Promise.reject(new Error('该好友未开通基金账户')), ' | empty | done'],
])('a loader that %s', async (_case, onLoad, shown) => {
  const list = await openList({ onLoad })
  expect(list.shown()).toBe(shown)
})

test('the screen’s own changes to the rows build on each other and outlive the next page', async () => {
  const list = await openList({ autoLoad: false })
  expect(list.shown()).toBe(' | content | none')
  // Nothing is requested before the first reload. The empty list starts with a total of 1, which
  // one page of 2 rows already covers, so it counts as complete.
  await list.reachEnd()
  expect(list.loads).toHaveLength(0)
  await list.reload()
  await list.answer(0, { total: 4, rows: ['a', 'b'] })
  await list.reachEnd()
  await act(async () => {
    // Both changes happen before the hook renders again, so `getListData` must already return the
    // result of the first: 'a b' becomes 'A B' and then 'B'. The next page is appended to that.
    const { current } = list.controller
    current?.setListData(current.getListData().map((row) => row.toUpperCase()))
    current?.setListData(current.getListData().slice(1))
  })
  await list.answer(1, { total: 4, rows: ['c', 'd'] })
  expect(list.shown()).toBe('B c d | content | done')
})
