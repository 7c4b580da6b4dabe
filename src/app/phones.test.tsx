import 'react-native-gesture-handler/jestSetup'
import { NavigationContainer } from '@react-navigation/native'
import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { appBackToMainScreen, appNavigationRef, appPushToScreen } from '@/core/appNavigation'
import { queryClient } from '@/core/query/queryClient'
import { updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { sendXhr } from '@/platform/xhr'
import { signIn } from '@/screens/signin/login/signIn'
import { managerStops, stops } from '../../e2e/stops'
import { createServer } from '../../server/app'
import { samplePassword } from '../../server/data/advisors'
import { AppNavigator } from './AppNavigator'

jest.mock('@/platform/xhr')

const standIn = createServer({ isTest: true })
let sid = ''
let awaited = 0

/** Reaches the stand-in servers without a network. */
jest.mocked(sendXhr).mockImplementation(async ({ url, headers, body }) => {
  awaited++
  const { server } = await standIn
  const { pathname, search } = new URL(url)
  const payload = String(body)
  const reply = await server.inject({ method: 'POST', url: pathname + search, headers, payload, cookies: { sid } })
  sid = reply.cookies.find(({ name }) => name === 'sid')?.value ?? sid
  awaited--
  return { status: reply.statusCode, text: reply.body }
})

afterAll(async () => {
  queryClient.clear()
  await (await standIn).server.close()
})

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, left: 0, right: 0, bottom: 34 } }

/** Until a screen has asked for all it needs and drawn it. */
const settle = () =>
  act(async () => {
    for (let quiet = 0; quiet < 5; quiet++) {
      await new Promise((resolve) => setTimeout(resolve, 20))
      if (awaited > 0) quiet = 0
    }
  })

const ADVICE_ON_TESTS = /not wrapped in act/

/** Browsers run other code for what a phone has of its own, so every screen is also opened as on a phone. */
test.each([
  ['an advisor', '16800000001', stops],
  ['a manager', '16800000003', managerStops],
])(
  'the screens of %s open on a phone',
  async (_who, phone, screens) => {
    await signIn({ isPasswordMode: true, phone, password: samplePassword, imageCode: '', phoneCode: '' }, '')
    store.dispatch(updateAuth('logined'))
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
    const complaints = jest.spyOn(console, 'error').mockImplementation()
    const faults: string[] = []
    for (const [name, params] of Object.entries(screens)) {
      await act(async () => appPushToScreen(name, typeof params === 'function' ? params() : params))
      await settle()
      if (screen.queryByText(/页面出错了/)) faults.push(`${name} is broken`)
      const words = complaints.mock.calls.map((call) => call.join(' ')).filter((text) => !ADVICE_ON_TESTS.test(text))
      faults.push(...words.map((text) => `${name}: ${text.slice(0, 500)}`))
      complaints.mockClear()
      await act(async () => appBackToMainScreen())
    }
    expect(faults).toEqual([])
  },
  300_000,
)
