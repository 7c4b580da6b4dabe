/*
 * Runs the overlay through success, failure and early dismissal on fake timers, steering it only
 * through its ref as a screen would. The waits in the tests follow from the component's own times,
 * so changing those means changing the numbers here.
 */
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { GeneratingModal, type GeneratingModalHandle } from './GeneratingModal'

jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }))
/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables only if their
 * names begin with "mock".
 */
let mockIsInFront = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Read on each render, so a changed value takes effect only when something renders again.
  useIsFocused: () => mockIsInFront,
}))

const modal = createRef<GeneratingModalHandle>()
const does = (work: () => void, time: number) => {
  act(work)
  // Step by step, since what one timer changes starts the next.
  for (let passed = 0; passed < time; passed += 100) act(() => void jest.advanceTimersByTime(100))
}

beforeEach(() => {
  jest.useFakeTimers()
  render(<GeneratingModal ref={modal} texts={['分析缺口', '推荐产品']} />)
  does(() => modal.current?.start(), 300)
})
afterEach(() => jest.useRealTimers())

// Two texts complete after 800 * 2 + 700 = 2300 ms: not yet at 2200, but by 2400.
test('opens the result once all is ticked off, and goes away over it', () => {
  const open = jest.fn()
  expect(screen.getByText('正在生成...')).toBeTruthy()
  does(() => modal.current?.notifyRequestSuccess({ onGeneratingCompleted: open }), 2200)
  expect(open).not.toHaveBeenCalled()
  does(() => {}, 200)
  expect(open).toHaveBeenCalledTimes(1)
  // Plays the part of the pushed screen: calling the function that was handed over starts the 800
  // ms until the overlay closes.
  does(() => open.mock.calls[0][0](), 1200)
  expect(screen.queryByText('推荐产品')).toBeNull()
})

test('the result waits until the advisor is back from another screen', () => {
  const open = jest.fn()
  mockIsInFront = false
  does(() => modal.current?.notifyRequestSuccess({ onGeneratingCompleted: open }), 5000)
  expect(open).not.toHaveBeenCalled()
  mockIsInFront = true
  // The full 2300 ms begin only with this render, whatever time passed before.
  does(() => screen.rerender(<GeneratingModal ref={modal} texts={['分析缺口', '推荐产品']} />), 2400)
  expect(open).toHaveBeenCalledTimes(1)
})

test('a failure is read for two seconds', () => {
  // The empty message falls through to errorMessage, and the overlay closes at 2000 ms, between
  // the two checks.
  does(() => modal.current?.notifyRequestFailed({ message: '', errorMessage: '客户不存在' }), 1900)
  expect(screen.getByText('客户不存在')).toBeTruthy()
  does(() => {}, 500)
  expect(screen.queryByText('客户不存在')).toBeNull()
})

test('an answer that comes after the overlay was left opens nothing', () => {
  const open = jest.fn()
  does(() => modal.current?.dismiss(), 500)
  does(() => modal.current?.notifyRequestSuccess({ onGeneratingCompleted: open }), 5000)
  expect(open).not.toHaveBeenCalled()
})
