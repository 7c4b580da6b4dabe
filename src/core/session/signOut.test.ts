/*
 * Checks the order of events at sign-out: logout requests first, then the removal of cookies, then
 * any new request. The HTTP post and the cookies are mocked and write to one shared log, while the
 * store, the client and the session code are real. Fake timers let the tests step through the time
 * limit.
 */
import { cookies } from '@/platform/cookies'
import { httpPost } from '@/platform/http'
import { ovlRequest } from '../http/client'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { clearAllAboutAccount, logoutToLoginScreen } from './signOut'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
jest.mock('@/platform/cookies', () => ({ cookies: { clear: jest.fn(), readSid: jest.fn() } }))

/** The requests and removals of cookies, in order. */
let events: string[] = []
let answerLogouts = (_status: number) => {}

beforeEach(() => {
  jest.useFakeTimers()
  events = []
  // Both logout requests wait for this one promise, so a single call of `answerLogouts` answers
  // them together. Until then the server seems silent.
  const answered = new Promise<number>((resolve) => {
    answerLogouts = resolve
  })
  jest.mocked(cookies.clear).mockImplementation(async () => void events.push('cookies cleared'))
  jest.mocked(httpPost).mockImplementation(async ({ url }) => {
    const path = new URL(url).pathname
    events.push(path)
    if (!path.endsWith('/logout')) return { status: 200, text: '{"rows":[]}' }
    return { status: await answered, text: '{"errorCode":403}' }
  })
  store.dispatch(setUserId('A'))
})
afterEach(() => jest.useRealTimers())

const goodbyes = ['/wechat/api/auth/logout', '/fundmobile/mobile/logout']

test('tells the servers before the cookies go, and holds a new sign-in back until then', async () => {
  logoutToLoginScreen({ needRequestLogout: true })
  expect(store.getState()).toMatchObject({ auth: 'unlogin', userId: '' })

  void clearAllAboutAccount() // the sign-in screen's own
  const signIn = ovlRequest({ path: '/login' })
  // Two seconds is below the limit of 3000 ms in `signOut`, so the logouts are still pending and
  // neither the cookies nor the sign-in may appear yet.
  await jest.advanceTimersByTimeAsync(2000)
  expect(events).toEqual(goodbyes)

  answerLogouts(403)
  await signIn
  expect(events).toEqual([...goodbyes, 'cookies cleared', '/login'])
})

test('does not wait long for a server that is silent', async () => {
  logoutToLoginScreen({ needRequestLogout: true })
  // Nobody calls `answerLogouts` here, so only the time limit of 3000 ms can let the cookies go.
  await jest.advanceTimersByTimeAsync(3000)
  expect(events).toEqual([...goodbyes, 'cookies cleared'])
})

test('tells nobody when the session is known to be over', async () => {
  logoutToLoginScreen({ needRequestLogout: false })
  // Advancing by 0 ms lets pending promises settle without reaching any time limit.
  await jest.advanceTimersByTimeAsync(0)
  expect(events).toEqual(['cookies cleared'])
})
