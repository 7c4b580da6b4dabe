import { nativeCaptureWholeWebView, nativeGetAuthFlag, nativeOnLogin, nativeSetAuthFlag, nativeToast } from './host'
import { host } from './hostModule'

jest.mock('@/res/device', () => ({ isIOS: false }))

const orvela = jest.mocked(host.module)

test.each([
  ['what the host remembers', async () => ({ value: 'logined' }), 'logined'],
  ['an empty value', async () => ({ value: '' }), 'unkonwn'],
  ['a failure', async () => Promise.reject(new Error('lost')), 'unkonwn'],
  ['a host that lacks the method', undefined, 'unkonwn'],
])('login flag: %s', async (_case, getAuthFlag, expected) => {
  host.module.getAuthFlag = getAuthFlag
  expect(await nativeGetAuthFlag()).toBe(expected)
})

test('a host that fails to take a message never stops the app, and learns no more than it needs', async () => {
  host.module.setAuthFlag = () => {
    throw new Error('busy')
  }
  await nativeSetAuthFlag('logined')
  await nativeOnLogin({ userId: '1', loginName: '168', certNo: 'secret' } as { userId: string; loginName: string })
  expect(orvela.onLogin).toHaveBeenCalledWith({ userId: '1', loginName: '168' })
})

test.each([
  ['/data/page.jpg', 'file:///data/page.jpg'],
  ['blob:http://localhost/1', 'blob:http://localhost/1'],
])('a picture of the page at %s', async (path, address) => {
  orvela.captureWholeWebView.mockResolvedValueOnce(path)
  expect(await nativeCaptureWholeWebView(null, { quality: 1 })).toBe(address)
})

test('a long toast stays longer', () => {
  nativeToast('好')
  nativeToast('好', { long: true })
  expect(orvela.toast.mock.calls.map(([{ androidLong, delay }]) => [androidLong, delay])).toEqual([
    [false, 3],
    [true, 4],
  ])
})
