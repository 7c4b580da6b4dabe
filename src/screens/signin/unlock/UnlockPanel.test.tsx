/*
 * Tests the unlock panel through what it renders and reports, mocking only the random source and
 * the biometrics here. open mounts a panel whose right pattern is 1478, draw plays a touch across
 * the pad, and the report mocks show how the panel ended. Wrong tries outlive a mounted panel,
 * which the tests rely on and which is why they are cleared before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { biometrics } from '@/platform/biometrics'
import { hashPassword } from '@/platform/passwordHash'
import { dimensions } from '@/res'
import { forgetWrongTries, storeWrongTries } from '../gesture/wrongTries'
import { UnlockPanel } from './UnlockPanel'

jest.mock('@/platform/secureRandom', () => ({ secureRandom: jest.requireActual('node:crypto').randomBytes }))
jest.mock('@/platform/biometrics', () => ({
  biometrics: { kinds: async () => ['fingerprint'], authenticate: jest.fn() },
}))

const report = { onUnlockSuccess: jest.fn(), onUnlockFailed: jest.fn(), onOtherLoginWayPress: jest.fn() }

beforeEach(() => {
  // Clears the recorded calls only. A result set with mockResolvedValue stays in force for tests
  // that follow.
  jest.clearAllMocks()
  forgetWrongTries()
})

async function open(canUnlockByLocalAuth = false) {
  const gesturePassword = hashPassword('1478')
  const ways = { canUnlockByGesture: true, canUnlockByLocalAuth }
  render(<UnlockPanel name="16800000001" gesturePassword={gesturePassword} {...ways} {...report} />)
  // Lets promises started by effects, such as the question for the biometric kinds, settle inside
  // act before the test goes on.
  await act(async () => {})
}

/**
 * Plays one stroke: down on the first dot, moves over the rest, release on the last. Dots are
 * numbered 1 to 9, row by row.
 */
function draw(pattern: string) {
  const pad = screen.getByLabelText('手势密码')
  const at = (id: string) => {
    // Columns and rows 0, 1 and 2 lie at 0.2, 0.5 and 0.8 of a pad that is 0.8 of the screen wide.
    // Dot 6 has column (6 - 1) % 3 = 2 and row floor(5 / 3) = 1, so x is at 0.8 and y at 0.5 of
    // the pad.
    const place = (step: number) => dimensions.sw * 0.8 * (0.2 + 0.3 * step)
    const [locationX, locationY] = [place((Number(id) - 1) % 3), place(Math.floor((Number(id) - 1) / 3))]
    // The page position differs from the local one by a fixed 40 and 200. The moves depend on it,
    // because their local position is overwritten with 0.
    return { identifier: '1', locationX, locationY, pageX: locationX + 40, pageY: locationY + 200 }
  }
  // Android measures a move from the view under the finger, which need not be the pad.
  const onOtherView = { locationX: 0, locationY: 0 }
  fireEvent(pad, 'responderGrant', { nativeEvent: at(pattern[0]!) })
  for (const id of pattern.slice(1)) fireEvent(pad, 'responderMove', { nativeEvent: { ...at(id), ...onOtherView } })
  fireEvent(pad, 'responderRelease', { nativeEvent: at(pattern.at(-1)!) })
}

test('after the fifth wrong pattern the right one no longer opens the app, nor does a new start give new tries', async () => {
  await open()
  // Three tries before the remount and two after it make five only if the count is read back from
  // storage. The right pattern then comes too late, since the panel has already ended.
  for (let tries = 0; tries < 3; tries++) draw('1236')
  screen.unmount()
  await open()
  for (let tries = 0; tries < 2; tries++) draw('1236')
  draw('1478')
  expect(report.onUnlockFailed.mock.calls).toEqual([['手势密码错误超过5次']])
  expect(report.onUnlockSuccess).not.toHaveBeenCalled()
})

test('wrong patterns drawn in another tab of the browser count, too', async () => {
  await open()
  // Written after mounting, so the panel's own count is still 0. The next wrong pattern gives
  // max(0, 4) + 1 = 5 and ends the panel at once.
  storeWrongTries(4)
  draw('1236')
  expect(report.onUnlockFailed).toHaveBeenCalledTimes(1)
})

test('a phone that has locked its finger reader leaves the pattern as the only way', async () => {
  jest.mocked(biometrics.authenticate).mockResolvedValue({ success: false, error: 'lockout' })
  await open(true)
  await act(async () => void fireEvent.press(screen.getByText('点击进行指纹登录')))
  expect(screen.queryByText('使用指纹登录')).toBeNull()
  draw('1478')
  expect(report.onUnlockSuccess).toHaveBeenCalledTimes(1)
})
