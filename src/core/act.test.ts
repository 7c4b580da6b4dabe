import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { act } from './act'

let mockScreen = 'A'
jest.mock('./appNavigation', () => ({
  screenInFront: () => mockScreen,
}))
jest.mock('@/platform/overlay')
jest.mock('./http/toasts')

/** A request whose answer waits until the test gives it. */
function held() {
  const settle = { answer(_reply: string) {}, refuse(_error: Error) {} }
  const work = jest.fn(
    () =>
      new Promise<string>((resolve, reject) => {
        Object.assign(settle, { answer: resolve, refuse: reject })
      }),
  )
  const started = () => new Promise((resolve) => setTimeout(resolve))
  const answer = () => {
    settle.answer('saved')
    return started()
  }
  const refuse = () => {
    settle.refuse(new Error('refused'))
    return started()
  }
  return { work, started, answer, refuse }
}

beforeEach(() => {
  mockScreen = 'A'
  jest.clearAllMocks()
})

test('a press meanwhile brings the box back and sends nothing', async () => {
  const { work, started, answer } = held()
  const then = jest.fn()
  act('保存中..', 1, work, then)
  await started()
  act('保存中..', 1, work, then)
  await answer()
  expect(work).toHaveBeenCalledTimes(1)
  expect(showAppLoading).toHaveBeenCalledTimes(2)
  expect(then.mock.calls).toEqual([['saved']])

  act('保存中..', 1, work, then)
  await started()
  expect(work).toHaveBeenCalledTimes(2)
  await answer()
})

test('a late answer moves nobody and leaves the next screen its box', async () => {
  const [late, next] = [held(), held()]
  const then = jest.fn()
  act('加载中..', 1, late.work, then)
  await late.started()
  mockScreen = 'B'
  act('加载中..', 1, next.work, then)
  await late.answer()
  expect(then).not.toHaveBeenCalled()
  expect(dismissAppLoading).not.toHaveBeenCalled()
  await next.answer()
  expect(then).toHaveBeenCalledTimes(1)
  expect(dismissAppLoading).toHaveBeenCalledTimes(1)
})

test('a failure is told wherever the advisor is, and the next press sends again', async () => {
  const { work, started, refuse } = held()
  const onError = jest.fn()
  act('', 1, work, undefined, { onError })
  await started()
  mockScreen = 'B'
  await refuse()
  expect(onError).toHaveBeenCalledTimes(1)
  mockScreen = 'A'
  act('', 1, work)
  await started()
  expect(work).toHaveBeenCalledTimes(2)
})

test('of two plans of a list, the one pressed last opens', async () => {
  const [first, second] = [held(), held()]
  const open = jest.fn()
  act('加载中..', { plan: 1 }, first.work, () => open('first'))
  await first.started()
  act('加载中..', { plan: 2 }, second.work, () => open('second'))
  await second.started()
  await second.answer()
  await first.answer()
  expect(open.mock.calls).toEqual([['second']])
})
