/*
 * Tests the watcher hooks through their effects on the store, the tip store and the query
 * library's online state. The platform modules are mocked so that a test can fetch the callback a
 * hook registered last and call it as the phone would. Version news goes through deviceEvents
 * instead. Time is faked where the quiet time matters.
 */
import { onlineManager } from '@tanstack/react-query'
import { act, render, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { setUserId } from '@/core/store/slices/userId'
import { store } from '@/core/store/store'
import { useAppVersionTipStore } from '@/core/version/useAppVersionTipStore'
import { vcsCheckCustom } from '@/core/version/versionService'
import { deviceEvents } from '@/platform/deviceEvents'
import { onAppActive } from '@/platform/lifecycle'
import { watchConnection } from '@/platform/network'
import { AppContent } from '../AppContent'
import { useVcsCheckVersionTip } from './useVcsCheckVersionTip'
import { useVcsServerMaintainingMessages } from './useVcsServerMaintainingMessages'

jest.mock('@/core/version/versionService', () => ({ vcsCheckCustom: jest.fn() }))
jest.mock('@/platform/lifecycle', () => ({ onAppActive: jest.fn(() => ({ remove() {} })), hideLaunchScreen() {} }))
jest.mock('@/platform/network', () => ({ watchConnection: jest.fn(() => () => {}) }))
// The promise never settles, so nothing that follows start-up can happen while AppContent is
// drawn.
jest.mock('../startUp', () => ({ startUp: () => new Promise(() => {}) }))

const check = jest.mocked(vcsCheckCustom)
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
/**
 * The hook registers a new callback whenever the user or the domain changes, so only the last one
 * registered stands for the present state.
 */
const returnToApp = () => jest.mocked(onAppActive).mock.lastCall?.[0]()

afterEach(() => jest.useRealTimers())

test('the servers are asked at the start and on the return to the app, but not in quick succession', () => {
  jest.useFakeTimers()
  // The hook calls catch on the result, so the mock must return a promise. This one stays open and
  // changes nothing in the store.
  check.mockReturnValue(new Promise(() => {}))
  renderHook(useVcsServerMaintainingMessages, { wrapper })
  expect(check).toHaveBeenCalledTimes(1)
  // The fake clock also moves Date.now. The returns happen at 3000, 5000, 7000 and 10000 ms, which
  // is 3000, 2000, 2000 and 3000 after the call before. The one at 7000 is ignored although 4000
  // ms have passed since the last request.
  const asksAfter = (milliseconds: number) => {
    const before = check.mock.calls.length
    jest.advanceTimersByTime(milliseconds)
    returnToApp()
    return check.mock.calls.length > before
  }
  // An ignored call makes the quiet time begin again.
  expect([3000, 2000, 2000, 3000].map(asksAfter)).toEqual([true, false, false, true])

  // A new user id runs the effect again with lastCall back at 0. The change itself asks nothing,
  // but the next return to the app does, even without a wait.
  act(() => void store.dispatch(setUserId('another')))
  expect(asksAfter(0)).toBe(true)
  expect(check.mock.lastCall?.[0].userId).toBe('another')
})

test('only the newest answer counts, and servers that cannot be asked block nobody', async () => {
  jest.useFakeTimers()
  // Holds one function per request, in the order of the calls, so that the test can answer them in
  // any order.
  const answers: ((blockMessage: string | Error) => void)[] = []
  check.mockImplementation(
    () =>
      new Promise((resolve, reject) =>
        answers.push((answer) => (typeof answer === 'string' ? resolve({ blockMessage: answer }) : reject(answer))),
      ),
  )
  renderHook(useVcsServerMaintainingMessages, { wrapper })
  // Waiting out the quiet time lets the return send a second request while the first is still
  // open.
  jest.advanceTimersByTime(3000)
  returnToApp()
  const blocked = async (call: number, answer: string | Error) => {
    await act(async () => answers[call]?.(answer))
    return store.getState().serverMaintainingMessages.blockMessage
  }
  expect(await blocked(1, '维护中')).toBe('维护中')
  // Request 0 is answered after request 1, so its empty message is dropped and the block stays.
  expect(await blocked(0, '')).toBe('维护中')
  jest.advanceTimersByTime(3000)
  returnToApp()
  // A failure of the newest request counts as an answer without messages, so it lifts the block.
  expect(await blocked(2, new Error('offline'))).toBe('')
})

test('news of a version changes the tip only when it says something', () => {
  renderHook(useVcsCheckVersionTip)
  const { result } = renderHook(useAppVersionTipStore)
  // Strings are sent as they are, to allow broken JSON. Objects and null are turned into JSON
  // first.
  const tipAfter = (news: object | string | null) => {
    const versionData = typeof news === 'string' ? news : JSON.stringify(news)
    act(() => deviceEvents.emit('on_check_version', { versionData }))
    return result.current.appVersionTip
  }
  const application = { upgrade: 2, appVersion: '2.0', description: '更快' }
  const tip = { forced: true, versionName: '2.0', versionDesc: '更快' }
  expect(tipAfter({ application })).toEqual(tip)
  // Empty text, JSON that is cut off, null and an object without an application all keep the tip
  // from before.
  for (const nothing of ['', '{"appl', null, {}]) expect(tipAfter(nothing)).toEqual(tip)
  // The upgrade must be a number: the string '2' removes the tip, where the number 2 forces the
  // upgrade.
  expect(tipAfter({ application: { ...application, upgrade: '2' } })).toBeNull()
  expect(tipAfter({ application: { ...application, upgrade: 1 } })).toEqual({ ...tip, forced: false })
  expect(tipAfter({ application: { upgrade: 0 } })).toBeNull()
})

test('queries hear from the phone whether it is online, as the query library only listens to browsers', () => {
  check.mockReturnValue(new Promise(() => {}))
  render(<AppContent />, { wrapper })
  const heard = [false, null, true].map((isConnected) => {
    jest.mocked(watchConnection).mock.lastCall?.[0](isConnected)
    return onlineManager.isOnline()
  })
  expect(heard).toEqual([false, false, true])
})
