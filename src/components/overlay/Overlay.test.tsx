/*
 * Mounts the overlay and drives it as the app does, through the functions of the platform module,
 * which reach it by its default ref. Each step is followed by its timers, and the tests then look
 * at which texts are left on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import {
  dismissAppElement,
  dismissAppLoading,
  dismissAppOverlay,
  showAppDialog,
  showAppElement,
  showAppLoading,
} from '@/platform/overlay'
import { Text } from '../basics'
import { Overlay } from './Overlay'

/**
 * The first act applies the state change, the second runs the timers that it may have started.
 */
const does = (work: () => void) => {
  act(work)
  act(() => void jest.runAllTimers())
}
const showLoading = () => showAppLoading({ message: '加载中' })
const showDialog = () =>
  showAppDialog({
    message: '保存失败',
    dialogOptions: { leftButtonText: '取消', rightButtonText: '重试', onRightPress },
  })
const showElement = () => showAppElement({ element: <Text>浮窗</Text> })
const onRightPress = jest.fn()

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Each row has its steps and the one text that must remain, or null for an empty screen.
test.each([
  ['a dialog outlives the loading box that it replaced', [showLoading, showDialog, dismissAppLoading], '保存失败'],
  ['a dialog does not come back after the loading box', [showDialog, showLoading, dismissAppLoading], null],
  ['a loading box stays when a floating view is closed', [showLoading, dismissAppElement], '加载中'],
  ['a floating view replaces the dialog', [showDialog, showElement], '浮窗'],
  ['everything goes at once', [showElement, dismissAppOverlay], null],
])('%s', (_case, steps, shown) => {
  render(<Overlay />)
  for (const step of steps) does(step)
  const texts = ['保存失败', '加载中', '浮窗'].filter((text) => screen.queryByText(text))
  expect(texts).toEqual(shown ? [shown] : [])
})

test('a tap beside a loading box that has been up for long closes it on an iPhone', () => {
  render(<Overlay />)
  does(showLoading)
  const pressBeside = () => does(() => fireEvent.press(screen.UNSAFE_getAllByProps({ accessible: false })[0]!))
  // The second request starts the wait again, so the first tap does nothing although the box has
  // been up for over 6 seconds. The next tap comes more than 5 seconds after that request and
  // closes it.
  jest.advanceTimersByTime(6000)
  does(showLoading) // for the next request
  pressBeside()
  expect(screen.getByText('加载中')).toBeTruthy()
  jest.advanceTimersByTime(6000)
  pressBeside()
  expect(screen.queryByText('加载中')).toBeNull()
})

// The dialog above has a handler for its right button only, so the left one must leave it open.
test('a dialog closes for a button that has something to do', () => {
  render(<Overlay />)
  does(showDialog)
  does(() => fireEvent.press(screen.getByText('取消')))
  expect(screen.getByText('保存失败')).toBeTruthy()

  does(() => fireEvent.press(screen.getByText('重试')))
  expect(screen.queryByText('保存失败')).toBeNull()
  expect(onRightPress).toHaveBeenCalledTimes(1)
})
