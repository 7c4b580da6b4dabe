/*
 * Runs the real splash and guide screens, with the real store and navigation, against a faked
 * server, cookie, fingerprint prompt and clock. Each test puts flags into storage, lets `start`
 * render the app, moves the clock on with `after`, and then reads the `auth` state and the calls
 * made to the host. An `auth` that is still 'splashing' means that the app waits, at the lock or
 * at the guide.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import { updateAuth } from '@/core/store/slices/auth'
import { setUserId } from '@/core/store/slices/userId'
import { store } from '@/core/store/store'
import { sensorsTrack } from '@/platform/analytics'
import { asyncStore } from '@/platform/asyncStore'
import { biometrics } from '@/platform/biometrics'
import { cookies } from '@/platform/cookies'
import { host } from '@/platform/hostModule'
import { httpPost } from '@/platform/http'
import { VideoModal } from '../opening/VideoModal'
import '../signin/unlock/UnlockPanel' // ready before the tests' clock runs
import { STACK_CONFIG as GUIDE } from './SplashGuideScreen'
import { STACK_CONFIG as SPLASH } from './SplashScreen'

// Only the request is replaced; the rest of the module stays real, so replies go through the usual
// handling.
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
jest.mock('@/platform/cookies', () => ({ cookies: { readSid: jest.fn() } }))
jest.mock('@/platform/analytics', () => ({ sensorsTrack: jest.fn() }))
jest.mock('@/platform/biometrics', () => ({
  biometrics: { kinds: jest.fn(), isEnrolled: jest.fn(), authenticate: jest.fn() },
}))

const Stack = createNativeStackNavigator()
/**
 * The milliseconds the tests let pass before they expect the opening modal to be gone.
 */
const OPENING = 5000 + 250
const ofAdvisor = (key: string) => `${key}?userId=7`
const BIOMETRICS_ON = { [ofAdvisor('@UseLocalAuthentiation')]: '1' }
const GESTURE_ON = { [ofAdvisor('@UseGesturePassword')]: '1', [ofAdvisor('@GesturePasswordValue')]: '01258' }

/**
 * Filled in the order of the calls, so that a test can tell a login followed by a logout from a
 * logout alone.
 */
let hostCalls: string[] = []

// Sets up the plain case: a signed-in user 7, a valid session, an enrolled finger, no lock, and a
// guide already seen. Tests change only what they are about. The guide's flag has to be written
// after the clearing, or it would be lost and every start would wait at the guide.
beforeEach(async () => {
  jest.useFakeTimers()
  hostCalls = []
  jest.mocked(host.module.onLogin!).mockImplementation(async () => void hostCalls.push('login'))
  jest.mocked(host.module.onLogout!).mockImplementation(async () => void hostCalls.push('logout'))
  jest.mocked(cookies.readSid).mockResolvedValue('sid')
  jest.mocked(biometrics.kinds).mockResolvedValue(['fingerprint'])
  jest.mocked(biometrics.isEnrolled).mockResolvedValue(true)
  jest.mocked(biometrics.authenticate).mockResolvedValue({ success: true })
  answerWith(200)
  store.dispatch(updateAuth('splashing'))
  store.dispatch(setUserId('7'))
  await asyncStore.clear()
  await asyncStore.setItem('@TwoGuideViewed', '1')
})
afterEach(() => jest.useRealTimers())

/**
 * The body is the same for each status, so with 500 it is the status alone that makes the sign-in
 * fail.
 */
function answerWith(status: number) {
  const user = { USER_INFO: { USER_ID: '7', LOGIN_NAME: '16800000001' }, FLAG: 'T' }
  jest.mocked(httpPost).mockResolvedValue({ status, text: JSON.stringify({ errorCode: 1, RETURN: user }) })
}

/** In steps, since what is drawn in one sets the timers of the next. */
async function after(milliseconds: number) {
  // Time is rounded up to whole steps: 250 runs three of them and so 300 ms, and `OPENING` runs
  // 53, which is 5300 ms.
  for (let time = 0; time < milliseconds; time += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}

/**
 * Storage is filled before the render, because the splash screen starts reading as soon as it is
 * mounted.
 */
async function start(stored: { [key: string]: string } = {}) {
  for (const [key, value] of Object.entries(stored)) await asyncStore.setItem(key, value)
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          {[SPLASH, GUIDE].map(({ name, component }) => (
            <Stack.Screen key={name} name={name} component={component as ComponentType} />
          ))}
        </Stack.Navigator>
        <VideoModal />
      </NavigationContainer>
    </Provider>,
  )
  // Long enough for the splash screen's own wait of 300 ms, but not for the opening modal to go.
  await after(1000)
}

type Start = {
  userId?: string
  sid?: string
  status?: number
  isEnrolled?: boolean
  stored?: { [key: string]: string }
}
/**
 * There is no 'login' here, since these starts fail before the host is told of a user.
 */
const toSignIn = { auth: 'unlogin', calls: ['logout'] }

// Where a row lists both calls, the user was restored first and then turned away for want of a
// usable lock. The gesture lock without a gesture counts as no lock, while a finger lock without
// fingers falls back on the gesture if there is one, and otherwise ends in a toast and the sign-in
// screen.
test.each<[string, Start, { auth: string; calls: string[]; toast?: string }]>([
  ['nobody was signed in', { userId: '' }, toSignIn],
  ['the session is over', { sid: '' }, toSignIn],
  ['the server is down', { status: 500 }, toSignIn],
  ['no lock', {}, { auth: 'logined', calls: ['login'] }],
  [
    'a gesture lock without a gesture',
    { stored: { ...GESTURE_ON, [ofAdvisor('@GesturePasswordValue')]: '' } },
    { auth: 'logined', calls: ['login'] },
  ],
  ['a gesture lock', { stored: GESTURE_ON }, { auth: 'splashing', calls: ['login'] }],
  [
    'a finger lock without fingers',
    { stored: BIOMETRICS_ON, isEnrolled: false },
    { auth: 'unlogin', calls: ['login', 'logout'], toast: '未设置指纹' },
  ],
  [
    'a finger lock without fingers, and a gesture',
    { stored: { ...BIOMETRICS_ON, ...GESTURE_ON }, isEnrolled: false },
    { auth: 'splashing', calls: ['login'] },
  ],
])('%s', async (_case, { userId = '7', sid = 'sid', status = 200, isEnrolled = true, stored }, expected) => {
  store.dispatch(setUserId(userId))
  // An empty `sid` in the table stands for a cookie that isn't there, which is read as null.
  jest.mocked(cookies.readSid).mockResolvedValue(sid || null)
  jest.mocked(biometrics.isEnrolled).mockResolvedValue(isEnrolled)
  // Forgets the toasts of earlier rows, which would otherwise count in the comparison below.
  jest.mocked(host.module.toast).mockClear()
  answerWith(status)
  await start(stored)
  expect(store.getState().auth).toBe(expected.auth)
  expect(hostCalls).toEqual(expected.calls)
  const toasts = jest.mocked(host.module.toast).mock.calls.map(([{ message }]) => message)
  expect(toasts).toEqual(expected.toast ? [expected.toast] : [])
})

test('a lock that cannot be read leaves nobody in', async () => {
  const getItem = jest.mocked(asyncStore.getItem)
  const read = getItem.getMockImplementation()!
  // Fails for the biometrics flag alone; the other keys are still read, so the test shows that one
  // unreadable setting is enough.
  getItem.mockImplementation((key) => (key.startsWith('@UseLocal') ? Promise.reject(new Error('broken')) : read(key)))
  await start(BIOMETRICS_ON)
  // Put back before the expectation, so that a failing one doesn't leave the storage broken for
  // the tests that follow.
  getItem.mockImplementation(read)
  expect(store.getState().auth).toBe('unlogin')
})

test('the finger is asked for once the opening modal has gone, and opens the app', async () => {
  await start(BIOMETRICS_ON)
  // The modal still covers the lock at this point, so the prompt has to be held back.
  expect(biometrics.authenticate).not.toHaveBeenCalled()
  await after(OPENING)
  expect(biometrics.authenticate).toHaveBeenCalledTimes(1)
  expect(store.getState().auth).toBe('logined')
})

test.each([
  ['a locked finger', { is_success: '否', fail_reason: '指纹/人脸不支持或被锁定' }],
  ['another account', { is_success: '是', fail_reason: '' }],
])('%s leads to the sign-in screen', async (way, result) => {
  jest.mocked(biometrics.authenticate).mockResolvedValue({ success: false, error: 'lockout' })
  await start(BIOMETRICS_ON)
  // Pressed while the modal is still up, so the advisor leaves before the phone has asked for a
  // finger.
  if (way === 'another account') fireEvent.press(screen.getByText('其它账号登录'))
  await after(OPENING)
  expect(store.getState().auth).toBe('unlogin')
  expect(hostCalls).toEqual(['login', 'logout'])
  // Leaving by choice is recorded as a success without a reason, a locked finger as a failure with
  // one.
  expect(sensorsTrack).toHaveBeenLastCalledWith('login_result', { login_method: '自动登录', ...result })
})

test('the first start waits for the guide, and the phone remembers it', async () => {
  await asyncStore.removeItem('@TwoGuideViewed')
  await start()
  // The user has been restored by now, but the start is held up until the guide is closed.
  expect(store.getState().auth).toBe('splashing')
  fireEvent.press(screen.getByText('立即体验'))
  await after(100)
  expect(store.getState().auth).toBe('logined')
  expect(await asyncStore.getItem('@TwoGuideViewed')).toBe('1')
})
