/*
 * Opens the listed screens as on a phone, for an advisor and for a manager, and collects what goes
 * wrong. Requests and file reads go straight into a server in the same process, and `sid` carries
 * the session cookie from one request to the next. After the sign-in, each screen is pushed, given
 * time to settle, searched for faults and closed again. The faults are compared only at the end,
 * so one broken screen doesn't hide the next.
 */
import 'react-native-gesture-handler/jestSetup'
import './playedPhone/uiThread'
import './playedPhone/nativeParts'
import { NavigationContainer } from '@react-navigation/native'
import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { appBackToMainScreen, appNavigationRef, appPushToScreen } from '@/core/appNavigation'
import { queryClient } from '@/core/query/queryClient'
import { refreshAccoountModuleRole } from '@/core/store/refresh'
import { updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { files } from '@/platform/files'
import { logger } from '@/platform/logger'
import { sendXhr } from '@/platform/xhr'
import { dimensions } from '@/res'
import { signIn } from '@/screens/signin/login/signIn'
import { managerStops, stops } from '../../e2e/stops'
import { createServer } from '../../server/app'
import { samplePassword } from '../../server/data/advisors'
import { AppNavigator } from './AppNavigator'
import { findMisfits } from './playedPhone/layout'

jest.mock('@/platform/files')
jest.mock('@/platform/logger')
jest.mock('@/platform/xhr')

/**
 * A promise, which each user awaits. Both cases share the one server and its state.
 */
const standIn = createServer({ isTest: true })
let sid = ''
/**
 * The number of requests under way, by which `settle` knows whether a screen is still loading.
 */
let awaited = 0

/** Calls the stand-in servers directly, without a network. */
jest.mocked(sendXhr).mockImplementation(async ({ url, headers, body }) => {
  awaited++
  const { server } = await standIn
  // Only the path and the query matter; the host is dropped, so addresses of different hosts all
  // reach the one server.
  const { pathname, search } = new URL(url)
  const payload = String(body)
  const reply = await server.inject({ method: 'POST', url: pathname + search, headers, payload, cookies: { sid } })
  // A reply that sets no `sid` leaves the old one in force.
  sid = reply.cookies.find(({ name }) => name === 'sid')?.value ?? sid
  awaited--
  return { status: reply.statusCode, text: reply.body }
})

jest.mocked(files.readBytes).mockImplementation(async (address) => {
  const { server } = await standIn
  // The base only makes relative addresses parseable, as just the path is used. `rawPayload` keeps
  // the bytes as they are, while a text would spoil binary files.
  return new Uint8Array((await server.inject(new URL(address, 'http://server').pathname)).rawPayload)
})

// The query cache is emptied first, so that none of its timers outlives the tests.
afterAll(async () => {
  queryClient.clear()
  await (await standIn).server.close()
})

const size = { width: dimensions.sw, height: dimensions.deviceHeight }
/**
 * No native side reports insets in Jest, and without initial metrics the provider would draw no
 * children.
 */
const metrics = { frame: { x: 0, y: 0, ...size }, insets: { top: 47, left: 0, right: 0, bottom: 34 } }

/** Waits until the screen has loaded and drawn everything. */
const settle = () =>
  act(async () => {
    // Waits for five quiet rounds of 20 ms. A pending request sets the count back to 0 and the
    // loop raises it to 1, so four more quiet rounds must follow. This also catches requests that
    // begin only after an earlier reply.
    for (let quiet = 0; quiet < 5; quiet++) {
      await new Promise((resolve) => setTimeout(resolve, 20))
      if (awaited > 0) quiet = 0
    }
  })

/** The errors on the open screen as a text, which is empty if there are none. */
async function findFaults() {
  const faults = await findMisfits(screen.toJSON(), size)
  // These are the notices of a screen that failed. They don't say why, so the logged messages are
  // added as causes.
  if (screen.queryByText(/页面出错了|网络开小差/)) {
    const causes = jest.mocked(logger).mock.calls.map(([, message, cause]) => `${message}: ${cause}`)
    faults.push(`is broken. ${causes.join('\n')}`)
  }
  const complaints = jest.mocked(console.error).mock.calls.map((call) => call.join(' '))
  // Drops React's advice about `act` and cuts each fault to 500 characters, so that a long
  // component stack doesn't bury the others.
  return [...faults, ...complaints.filter((text) => !ADVICE_ON_TESTS.test(text))].map((fault) => fault.slice(0, 500))
}

const ADVICE_ON_TESTS = /not wrapped in act/

/** Some code is only for phones, not for browsers, so each screen is opened here as on a phone. */
test.each([
  ['an advisor', '16800000001', stops],
  ['a manager', '16800000003', managerStops],
])(
  'the screens of %s open on a phone',
  async (_who, phone, screens) => {
    // Must come first, as it fills `sid`, which the later requests send along.
    await signIn({ isPasswordMode: true, phone, password: samplePassword, imageCode: '', phoneCode: '' }, '')
    store.dispatch(updateAuth('logined'))
    await refreshAccoountModuleRole() // the tabs of advisors who make plans also have a panel
    // Silences the console and records its calls, which `findFaults` reads. It has to be in place
    // before the first render.
    jest.spyOn(console, 'error').mockImplementation()
    render(
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider initialMetrics={metrics}>
            <GestureHandlerRootView>
              <NavigationContainer ref={appNavigationRef}>
                <AppNavigator />
              </NavigationContainer>
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </QueryClientProvider>
      </Provider>,
    )
    await settle()
    const faults = (await findFaults()).map((fault) => `Main: ${fault}`)
    for (const [name, params] of Object.entries(screens)) {
      // Forgets the calls of the previous screen, so that its errors aren't counted again. Unlike
      // `resetAllMocks`, this keeps the implementations, without which no request would be
      // answered.
      jest.clearAllMocks()
      // Params given as a function are worked out only now, after the sign-in.
      await act(async () => appPushToScreen(name, typeof params === 'function' ? params() : params))
      await settle()
      faults.push(...(await findFaults()).map((fault) => `${name}: ${fault}`))
      // Closes the screen, so that the next one is judged without it underneath.
      await act(async () => appBackToMainScreen())
      await settle()
    }
    expect(faults).toEqual([])
  },
  600_000, // on a busy machine it takes minutes to load the app's code for the first time
)
