/*
 * Checks which screens the navigators allow in each sign-in state, and how the navigation helpers
 * move through the stack. `open` stores a sign-in state, renders `AppNavigator` with a mock for
 * the screens and pushes the given names; `stack` and `names` then read the outcome from the
 * shared navigation ref. Steps go through `run`, which lets delayed work happen on the fake timers
 * before anything is expected. The store outlives a test, so each test sets the sign-in state it
 * needs.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { ScreenStackItem } from 'react-native-screens'
import { Provider } from 'react-redux'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import {
  appBackToMainScreen,
  appBackToScreenByName,
  appNavigateToScreen,
  appNavigationRef,
  appPushToScreen,
} from '@/core/appNavigation'
import type { ScreenProps } from '@/core/navigation'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { createSharedState } from '@/core/sharedState'
import { type Auth, updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { AppNavigator } from './AppNavigator'

/**
 * Lives outside the component, so that a test can open and close the sheet without touching the
 * screen.
 */
const mockSheet = createSharedState(false)

/** A screen on which a sheet can be open. */
function MockScreen({ route }: ScreenProps) {
  const isSheetOpen = mockSheet.useValue()
  useScreenBackKey(() => true, route.name === 'Web' && isSheetOpen)
  return null
}

// Jest moves this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`. `MockScreen` is a function declaration, so it already exists by then.
jest.mock('./RouteScreen', () => ({ RouteScreen: MockScreen, preloadScreen() {} }))
jest.mock('@/platform/afterInteractions', () => ({
  // Becomes a timer without delay, which `run` sets off by advancing the fake clock by 0 ms.
  afterInteractions: (work: () => void) => {
    const timer = setTimeout(work)
    return { cancel: () => clearTimeout(timer) }
  },
}))
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  // Requests never settle, so no reply or error can change the store during a test.
  httpPost: () => new Promise(() => {}),
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The first root route is `MainNavigator`, and its nested state is the stack of screens. Before
 * anything is mounted this gives an empty list.
 */
const stack = () => appNavigationRef.getRootState()?.routes[0]?.state?.routes ?? []
const names = () => stack().map(({ name }) => name)
const run = (work: () => void) =>
  act(async () => {
    work()
    await jest.advanceTimersByTimeAsync(0)
  })
const enter = (auth: Auth) => run(() => store.dispatch(updateAuth(auth)))

/** Opens the app in a sign-in state, with these screens above one another. */
async function open(auth: Auth, ...screens: string[]) {
  // Dispatched before rendering, so that the first stack already belongs to this state.
  store.dispatch(updateAuth(auth))
  render(
    <Provider store={store}>
      <NavigationContainer ref={appNavigationRef} onUnhandledAction={() => {}}>
        <AppNavigator />
      </NavigationContainer>
    </Provider>,
  )
  // The `index` tells two screens of the same name apart. A name that the state doesn't allow is
  // not pushed, but still uses up its index.
  await run(() => {
    for (const [index, name] of screens.entries()) appPushToScreen(name, { index })
  })
}

// The first expected name is the state's own first screen, which nobody pushed. With `unlogin`,
// for example, `CustomerDetail` is dropped between `Web` and `QA`.
test.each<[Auth, string[], string[]]>([
  ['splashing', ['SplashGuide', 'Main', 'Web'], ['Splash', 'SplashGuide']],
  ['unlogin', ['Web', 'CustomerDetail', 'QA'], ['Login', 'Web', 'QA']],
  ['logined', ['CustomerDetail', 'Login', 'Splash', 'Web'], ['Main', 'CustomerDetail', 'Web']],
])('%s opens only its own screens', async (auth, screens, expected) => {
  await open(auth, ...screens)
  expect(names()).toEqual(expected)
})

test('each change of the sign-in state begins a stack of its own', async () => {
  await open('splashing', 'SplashGuide')
  await enter('unlogin')
  expect(names()).toEqual(['Login'])

  // A page that is allowed in both states may have signed the advisor in.
  await run(() => appPushToScreen('Web'))
  // Only the changed `navigationKey` removes `Web` here. A new list of names alone would keep it,
  // as it is in both lists.
  await enter('logined')
  expect(names()).toEqual(['Main'])

  await run(() => appPushToScreen('Web'))
  await run(() => logoutToLoginScreen({ needRequestLogout: false }))
  expect(names()).toEqual(['Login'])
})

test('code without a navigation object finds its way through the stack', async () => {
  appNavigateToScreen('PDF') // there is no navigator yet
  await open('logined', 'CustomerDetail', 'Web', 'CustomerDetail', 'PDF')
  expect(names()).toEqual(['Main', 'CustomerDetail', 'Web', 'CustomerDetail', 'PDF'])

  await run(() => appNavigateToScreen('PDF', { title: 'second' }))
  // `PDF` is already on top, so navigating to it changes its params and adds no sixth screen.
  expect(stack().at(-1)).toMatchObject({ name: 'PDF', params: { title: 'second' } })
  expect(stack()).toHaveLength(5)

  const onNotFound = jest.fn()
  await run(() => appBackToScreenByName({ screenName: 'Papers', onNotFound }))
  expect(onNotFound).toHaveBeenCalledTimes(1)

  // `CustomerDetail` is in the stack with index 0 and index 2. The lower one is reached, and
  // everything above it is closed.
  await run(() => appBackToScreenByName({ screenName: 'CustomerDetail', onNotFound }))
  expect(stack().map(({ params }) => params)).toEqual([undefined, { index: 0 }]) // the lower one is unchanged

  await run(() => appPushToScreen('Web'))
  await run(appBackToMainScreen)
  expect(names()).toEqual(['Main'])
})

test('no swipe closes a screen on which something is open', async () => {
  await open('logined', 'CustomerDetail', 'Web', 'QA')
  const screens = () => screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props)
  // A screen's id begins with its route's name, which is enough to find it among the native stack
  // items.
  const isSwipedBack = (name: string) => screens().find(({ screenId }) => screenId.startsWith(name))?.gestureEnabled
  await run(() => mockSheet.set(true))
  // `QA` lies on top and can still be swiped, so the hold belongs to the one screen with the
  // sheet, not to the whole stack.
  expect([isSwipedBack('Web'), isSwipedBack('QA')]).toEqual([false, true])
  await run(() => mockSheet.set(false))
  expect(isSwipedBack('Web')).toBe(true)
})
