/*
 * Runs startUp with mocked host functions and the app's store, then reads back the sign-in state
 * and the toasts. The store is shared by all rows and both tests, so each row sets the user it
 * needs. The second test goes on to send a request, to see that the chosen server reaches the HTTP
 * client.
 */
import { ovlRequestCommon } from '@/core/http/client'
import type { User } from '@/core/session/userRecord'
import { setUserId } from '@/core/store/slices/userId'
import { setUserById } from '@/core/store/slices/usersById'
import { store } from '@/core/store/store'
import { asyncStore } from '@/platform/asyncStore'
import { host } from '@/platform/hostModule'
import { httpPost } from '@/platform/http'
import { settings } from '@/platform/settings'
import { startUp } from './startUp'

// Only httpPost is replaced, so the rest of the module keeps working and no request leaves the
// test.
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))

const { getAuthFlag, getAppInfo, toast } = host.module
const appInfo = { atTest: true, appVersion: '1.0.0', bundleVersion: '1', bundleCode: '1', basicBundleVersion: '1' }

// The columns are the host's flag, the stored user id, the expected state and the expected toasts.
// The flag is compared exactly, so 'LOGINED' counts as unknown and leads to the splash screen, as
// null does.
test.each([
  ['logined', 'A', 'logined', ['资源加载成功']],
  ['logined', '', 'splashing', []],
  ['logined', 'of whom no record is left', 'splashing', []],
  ['unlogin', 'A', 'unlogin', ['资源加载成功']],
  ['LOGINED', 'A', 'splashing', []],
  [null, 'A', 'splashing', []],
])('a host that says %s and the advisor "%s" start the app as %s', async (value, userId, auth, toasts) => {
  // Only 'A' gets a record here. With '' or the third row's id the lookup in usersById finds
  // nothing, which turns 'logined' into 'splashing'.
  store.dispatch(setUserById('A', { userId: 'A' } as User))
  store.dispatch(setUserId(userId))
  jest.mocked(toast).mockClear()
  jest.mocked(getAuthFlag!).mockResolvedValueOnce({ value })
  await startUp()
  expect(store.getState().auth).toBe(auth)
  expect(jest.mocked(toast).mock.calls.map(([{ message }]) => message)).toEqual(toasts)
})

test('a test build says which servers it uses, before anything else, and asks no others', async () => {
  await asyncStore.setItem('@EnvDomain', settings.ovlDomains.Test)
  jest.mocked(getAppInfo).mockResolvedValueOnce(appInfo)
  jest.mocked(getAuthFlag!).mockResolvedValueOnce({ value: 'logined' })
  jest.mocked(toast).mockClear()
  await startUp()
  const [first] = jest.mocked(toast).mock.calls
  expect(first?.[0].message).toBe(`当前环境\n${settings.ovlDomains.Test}\n（仅测试包会提示）`)

  // Clearing the calls first makes sure that lastCall comes from the request below. The mock
  // returns no answer, so a failure of the request is ignored and only its address counts.
  jest.mocked(httpPost).mockClear()
  await ovlRequestCommon({ path: '/wd/any' }).catch(() => {})
  expect(jest.mocked(httpPost).mock.lastCall?.[0].url).toContain(settings.ovlDomains.Test)
})
