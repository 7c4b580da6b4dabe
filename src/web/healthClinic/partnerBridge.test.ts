/*
 * Runs the real injected script in a separate JavaScript context and passes its messages straight
 * to `onHandleMessage`, so both ends of the bridge are tested together. Each `openPage` makes a
 * new page and returns its `Orvela` object.
 */
import vm from 'node:vm'
import type { Navigation } from '@/core/navigation'
import { host } from '@/platform/hostModule'
import { onHandleMessage } from './onHandleMessage'
import { BRIDGE_INJECT_JS } from './partnerBridgeScript'

const dispatch = jest.fn()
const setTitleBarActions = jest.fn()
const screen = {
  navigation: { dispatch } as unknown as Navigation,
  refWebView: { current: null },
  refShareModal: { current: null },
  setTitleBarActions,
}

function openPage(globals: object = {}) {
  const postMessage = (data: string) =>
    onHandleMessage({ data, origin: 'https://a.example', url: '', title: '', canGoBack: false }, screen)
  // The script registers a load listener, so the page needs this stub. It never calls the
  // listener, which would look for a `document` that isn't there.
  const page = vm.createContext({ ReactNativeWebView: { postMessage }, addEventListener() {}, ...globals })
  // The script reaches its globals through `window`, so the context has to refer to itself.
  page.window = page
  vm.runInContext(BRIDGE_INJECT_JS, page)
  return page.Orvela
}

test.each([
  ['https://a.example/b.xlsx', true],
  ['file:///data/user/0/orvela/mmkv', false],
  ['/data/user/0/orvela/mmkv', false],
  ['', false],
])('a partner may show %s: %s', (uri, isShown) => {
  // The rows share the same mocks, and each expects counts of its own.
  jest.clearAllMocks()
  openPage().previewExcel({ title: '保单', uri })
  expect(dispatch).toHaveBeenCalledTimes(isShown ? 1 : 0)
  expect(host.module.toast).toHaveBeenCalledTimes(isShown ? 0 : 1)
})

test('the share button stands once the page has something to share', () => {
  // Neither a page without `__NRShare` nor a share with an empty link posts anything.
  openPage().checkNRShare()
  openPage({ __NRShare: { getShare: () => ({ title: '报告', link: '' }) } }).checkNRShare()
  expect(setTitleBarActions).not.toHaveBeenCalled()
  openPage({ __NRShare: { getShare: () => ({ title: '报告', link: 'https://a.example' }) } }).checkNRShare()
  expect(setTitleBarActions).toHaveBeenCalledTimes(1)
})
