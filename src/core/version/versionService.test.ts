import { host } from '@/platform/hostModule'
import { performNativeCheckVersion } from './versionService'

jest.mock('@/res/device', () => ({ isIOS: false }))

test('a check that failed is no good news, a host that cannot check is no bad news', async () => {
  host.module.checkVersion = () => Promise.reject(new Error('服务器繁忙'))
  await expect(performNativeCheckVersion()).rejects.toThrow('服务器繁忙')
  host.module.checkVersion = undefined
  expect(await performNativeCheckVersion()).toEqual({ hasNewAppVersion: false, hasNewHotfixVersion: false })
})
