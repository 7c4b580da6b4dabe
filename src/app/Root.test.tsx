/*
 * Checks that the app's code waits until the phone has told its window size, that the dimensions
 * come out right for several phones, and that forms get room for the keyboard. The tests with a
 * table render `ScreenFrame` and play the phone's part: `tell` fires an insets event, and emitted
 * device events show or hide the keyboard. `footOfApp` then reads the bottom padding that results.
 * `mockIsIOS` chooses the platform and must be set before rendering.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { ScrollView } from '@/components/basics'
import { appNavigationRef, appPushToScreen } from '@/core/appNavigation'
import { ScreenFrame } from '@/platform/ScreenFrame'
import { softInput } from '@/platform/softInput'
import { getScreen } from '@/res/screen'

let mockIsIOS = true
jest.mock('@/res/device', () => ({
  device: { isTablet: false },
  canUseNativeDriver: true,
  // A getter is read at each use, so a test can still switch the platform after the mock was made.
  get isIOS() {
    return mockIsIOS
  },
}))
jest.mock('@/platform/softInput', () => ({
  softInput: { setAdjustNothing: jest.fn(), setAdjustResize: jest.fn(), setDefaultMode: jest.fn() },
}))

/** Reports the window and its insets as `react-native-safe-area-context` does. */
function tell([x, y, width, height]: number[], [top, bottom]: number[]) {
  const nativeEvent = { frame: { x, y, width, height }, insets: { top, bottom, left: 0, right: 0 } }
  fireEvent(screen.root, 'insetsChange', { nativeEvent })
}

function footOfApp(): number {
  const [frame] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[]
  return StyleSheet.flatten(frame?.props.style).paddingBottom
}

/** Styles use the dimensions while modules load, so the modules are loaded again for each phone. */
function loadDimensions() {
  let loaded = {} as typeof import('@/res/dimensions')
  // The isolated modules include a fresh copy of the screen module that knows no size. The size is
  // therefore taken from the outer copy and noted in the new one before the dimensions load, which
  // would throw otherwise.
  const known = getScreen()
  jest.isolateModules(() => {
    require('@/res/screen').noteScreen(known)
    loaded = require('@/res/dimensions')
  })
  const { sw, sh, deviceHeight, statusBarHeight, insetsBottom } = loaded.dimensions
  return [sw, sh, deviceHeight, statusBarHeight, insetsBottom, loaded.isIPhoneX()]
}

/**
 * Three different reports must lead to these same values. The height of 728 is 800 - 24 - 48 from
 * edge to edge, 752 - 24 under the translucent bar, and the frame's own height where the window
 * begins at y = 24. The device height is 728 + 24 = 752.
 */
const android = [360, 728, 752, 24, 0, false]

test.each([
  ['Android 15, drawn from edge to edge', false, [0, 0, 360, 800], [24, 48], android, 48],
  ['Android 10, whose window begins below the status bar', false, [0, 24, 360, 728], [0, 0], android, 0],
  ['Android 10, started again under a translucent bar', false, [0, 0, 360, 752], [24, 0], android, 0],
  ['an iPhone 15', true, [0, 0, 393, 852], [59, 34], [393, 852, 852, 59, 34, true], 0],
  ['an iPhone 12 mini with enlarged display', true, [0, 0, 320, 693], [43, 29], [320, 693, 693, 43, 29, true], 0],
  ['an iPhone SE', true, [0, 0, 375, 667], [20, 0], [375, 667, 667, 20, 0, false], 0],
])('%s', (_phone, isIOS, frame, insets, dimensions, foot) => {
  mockIsIOS = isIOS
  // The dimensions are compared inside `loadApp` because they must be right at the very moment
  // when the app's modules would read them.
  const loadApp = jest.fn(() => {
    expect(loadDimensions()).toEqual(dimensions)
    return () => null
  })
  render(<ScreenFrame loadApp={loadApp} />)
  expect(loadApp).not.toHaveBeenCalled()
  tell(frame, insets)
  // The same report again must not load the app a second time.
  tell(frame, insets)
  expect(loadApp).toHaveBeenCalledTimes(1)
  expect(footOfApp()).toBe(foot)
})

const Stack = createNativeStackNavigator()
const Home = () => null
const Form = () => <ScrollView automaticallyAdjustKeyboardInsets />
const App = () => (
  <NavigationContainer ref={appNavigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="Form" component={Form} />
    </Stack.Navigator>
  </NavigationContainer>
)

// On version 35 the foot grows to 48 + 280 = 328. On version 29 the window itself is resized, so
// the foot stays at 48 and no room is made twice.
test.each([
  ['the app, as the window no longer does', 35, 48 + 280, 'setAdjustNothing'],
  ['the window on Android 10', 29, 48, 'setAdjustResize'],
] as const)('room for the keyboard is made by %s, and only for a form', (_who, version, foot, mode) => {
  mockIsIOS = false
  // Being `configurable`, the property can be defined again by the next case.
  Object.defineProperty(Platform, 'Version', { value: version, configurable: true })
  render(<ScreenFrame loadApp={() => App} />)
  tell([0, 0, 360, 800], [24, 48])
  const keyboard = (name: string, height: number) =>
    act(() => DeviceEventEmitter.emit(name, { endCoordinates: { height } }))

  // `Home` has no scroll view that asks for keyboard room, so the open keyboard changes nothing
  // until `Form` is pushed.
  keyboard('keyboardDidShow', 280)
  expect(footOfApp()).toBe(48)
  act(() => appPushToScreen('Form'))
  expect(softInput?.[mode]).toHaveBeenCalled()
  expect(footOfApp()).toBe(foot)
  keyboard('keyboardDidHide', 0)
  expect(footOfApp()).toBe(48)
  // This time the form closes while the keyboard is still shown, so the room must go with the form
  // and not only with the keyboard.
  keyboard('keyboardDidShow', 280)
  act(() => appNavigationRef.goBack())
  expect(softInput?.setDefaultMode).toHaveBeenCalled()
  expect(footOfApp()).toBe(48)
})

test('nothing that is reckoned from the size of the screen loads before the phone tells it', () => {
  jest.isolateModules(() => {
    // Shows first that the dimensions do throw in fresh modules. Only then does loading the entry
    // without an error prove that it doesn't reach them.
    expect(() => require('@/res/dimensions')).toThrow('before the phone told it')
    require('../../index')
  })
})
