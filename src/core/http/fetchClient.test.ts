/*
 * Checks the planners' client: which replies it accepts, when it signs the advisor out, and how it
 * writes parameters and addresses. The post, the sign-out and the navigation are mocked, while the
 * store and session code are real. The advisor 'A' is signed in before each test, since without a
 * user id a 401 causes no sign-out.
 */
import { httpPost } from '@/platform/http'
import { appNavigateToScreen } from '../appNavigation'
import { logoutToLoginScreen } from '../session/signOut'
import { setDomains } from '../store/slices/domains'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { NETWORK_BUSYNESS } from './errors'
import { commomRequest, request } from './fetchClient'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
jest.mock('../session/signOut', () => ({ logoutToLoginScreen: jest.fn() }))
jest.mock('../appNavigation', () => ({ appNavigateToScreen: jest.fn() }))

const post = jest.mocked(httpPost)
const answer = (body: unknown, status = 200) => post.mockResolvedValueOnce({ status, text: JSON.stringify(body) })

beforeEach(() => {
  jest.clearAllMocks()
  store.dispatch(setDomains({ ovlDomain: 'https://api.example', zirivuDomain: '' }))
  store.dispatch(setUserId('A'))
})

test.each([
  ['data that the envelope calls failed', { RETURN: { DATA: {}, FLAG: 'F' } }, false],
  ['rows that the envelope calls failed', { RETURN: { rows: [], FLAG: 'F' } }, true],
  ['data without a flag', { RETURN: { DATA: {} } }, true],
  ['rows alone', { rows: [] }, false],
  ['the code 1', { errorCode: 1 }, false],
])('judges %s', async (_case, reply, isAccepted) => {
  // The status is 500 in all cases, to show that the body alone decides. Beside the flag 'F',
  // `rows` in the envelope are still accepted, but `DATA` is not.
  answer(reply, 500)
  const outcome = await request({ path: '/x' }).catch(() => 'refused')
  expect(outcome).toEqual(isAccepted ? reply : 'refused')
})

test.each([
  [401, [{ needRequestLogout: false }], undefined],
  [403, [{ needRequestLogout: true }], 'Authority'],
  ['401', undefined, undefined],
  [500, undefined, undefined],
])('on %p it signs out with %p and opens %p', async (errorCode, signOut, screen) => {
  // After a 403 the screen opens from a timer of 300 ms, so the clock has to be faked before the
  // request.
  jest.useFakeTimers()
  // `errorCode` wins over `code`, so the 7 must not appear in the error.
  answer({ errorCode, code: 7, message: 'a' })
  await expect(request({ path: '/x' })).rejects.toEqual({ code: errorCode, status: '', message: 'a' })
  jest.runAllTimers()
  expect(jest.mocked(logoutToLoginScreen).mock.calls[0]).toEqual(signOut)
  expect(jest.mocked(appNavigateToScreen).mock.calls[0]?.[0]).toBe(screen)
  jest.useRealTimers()
})

test('does not undo a sign-in that is still on its way', async () => {
  store.dispatch(setUserId(''))
  answer({ errorCode: 401 })
  await expect(request({ path: '/x' })).rejects.toMatchObject({ code: 401 })
  expect(logoutToLoginScreen).not.toHaveBeenCalled()
})

test('has a sentence for a reply that is no JSON', async () => {
  post.mockResolvedValueOnce({ status: 502, text: '<html>' })
  await expect(request({ path: '/x' })).rejects.toMatchObject({ message: NETWORK_BUSYNESS })
})

test('sends every parameter, and tunnels operations of other servers', async () => {
  answer({ status: 'success' })
  // A path that begins with 'http' is posted as it stands. Null and undefined are sent as the
  // words 'null' and 'undefined'.
  await request({ path: 'https://other.example/x', params: { a: null, b: undefined, c: 'x y' } })
  answer({ status: 'success' })
  // The operation travels as two form fields, its path and its parameters as JSON text, which are
  // then percent-encoded: '/x' becomes '%2Fx'.
  await commomRequest({ path: '/x', params: { a: 1 } })
  expect(post.mock.calls.map(([{ url, body }]) => [url, body])).toEqual([
    ['https://other.example/x', 'a=null&b=undefined&c=x%20y'],
    ['https://api.example/wechat/api/planner', 'path=%2Fx&params=%7B%22a%22%3A1%7D'],
  ])
})
