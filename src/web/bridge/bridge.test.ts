/*
 * Runs the injected script in a separate VM context that plays the page, and passes what it posts
 * to the real message handler. Answers come back as scripts that run in the same context, so each
 * test covers the way from a page's call to its callback. HTTP requests and the WeChat check are
 * mocked, and the dialogs are replaced by spies. Since the handler works asynchronously, tests
 * wait with `settled` before they look at results.
 */
import vm from 'node:vm'
import { OVLDomains } from '@/core/http/domains'
import type { Navigation } from '@/core/navigation'
import { host } from '@/platform/hostModule'
import { httpPost } from '@/platform/http'
import { nativeIsWXAppInstalled } from '@/platform/wechat'
import type { WebScreenContext } from './bridgeContext'
import { BRIDGE_INJECT_JS } from './bridgeScript'
import { onHandleMessage } from './onHandleMessage'

// Everything else in the module stays real.
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  httpPost: jest.fn(),
  uploadBody: jest.fn(),
}))
jest.mock('@/platform/wechat', () => ({
  ...jest.requireActual('@/platform/wechat'),
  nativeIsWXAppInstalled: jest.fn(),
}))

type Bridge = Record<string, (...values: unknown[]) => void>
type PageWindow = { Orvela: Bridge; kqt: Bridge; uploadPhotoCallback?: (...values: string[]) => void }

const { Product } = OVLDomains
const toast = jest.mocked(host.module.toast)
const showShareSheet = jest.fn()
const showPhotoSheet = jest.fn()
const answer = (body: unknown) => jest.mocked(httpPost).mockResolvedValue({ status: 200, text: JSON.stringify(body) })
/**
 * Promises that are already resolved run before a timer does, so the mocked answers have been
 * handled by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

// Clears the recorded calls but keeps mocked results, so a test has to set the answer it depends
// on.
beforeEach(() => jest.clearAllMocks())

/** Opens a page with the bridge, as the browser does. */
function openPage({ origin = Product, onPost = (_data: string) => {}, isStillThere = true } = {}): PageWindow {
  const message = { origin, url: `${origin}/wechat/#/a`, title: '', canGoBack: false }
  const postMessage = (data: string) => {
    onPost(data)
    onHandleMessage({ ...message, data }, screen)
  }
  // A context has no `window` of its own. Pointing it at the context itself makes `window.Orvela`
  // and a global `Orvela` the same object, as in a browser.
  const page = vm.createContext({ ReactNativeWebView: { postMessage } })
  page.window = page
  const screen = {
    navigation: {} as Navigation,
    webViewRef: { current: { runScript: (script: string) => vm.runInContext(script, page) } },
    shareModalRef: { current: { show: showShareSheet } },
    photoActionSheetRef: { current: { show: showPhotoSheet } },
    // Fixed for the whole test, so false plays a browser that has left the page before any answer
    // arrives.
    isStillThere: () => isStillThere,
  } as unknown as WebScreenContext
  vm.runInContext(BRIDGE_INJECT_JS, page)
  return page as unknown as PageWindow
}

test('each function posts one message under its own name, whichever of the two objects a page calls', () => {
  const posted: string[] = []
  const { Orvela, kqt } = openPage({
    origin: 'https://nobody.example',
    // The origin is a foreign one, so the messages are counted here without the app acting on
    // them.
    onPost: (data) => posted.push(JSON.parse(data).action),
  })
  const callAll = (bridge: Bridge) => {
    // The callback slots are null at this point and drop out. The names are collected before the
    // calls, because some calls fill a slot.
    const names = Object.keys(bridge).filter((name) => typeof bridge[name] === 'function')
    posted.length = 0
    for (const name of names) bridge[name]?.('{}')
    return names
  }
  expect(callAll(Orvela)).toHaveLength(22)
  expect(new Set(posted)).toEqual(new Set(Object.keys(Orvela).filter((name) => !/callback$/i.test(name))))

  const older: Record<string, string> = { shareLongImage: 'shareWebViewScreenshot', goShare: 'toGoShare' }
  // The older object has 23 functions for 22 actions, since `goShare` and `toGoShare` post the
  // same one. Translating the two older names must give the posted actions in the same order.
  expect(callAll(kqt).map((name) => older[name] ?? name)).toEqual(posted)
  expect(posted).toHaveLength(23)
})

// The whole origin counts: a longer host that merely begins with the right one, or http in place
// of https, isn't heard. 'null' is how browsers write an opaque origin.
test.each([
  [Product, true],
  [`${Product}.other.example`, false],
  [Product.replace('https', 'http'), false],
  ['https://nobody.example', false],
  ['null', false],
])('a page of %s is heard: %s', async (origin, isHeard) => {
  openPage({ origin }).Orvela.toast?.('你好')
  await settled()
  expect(toast).toHaveBeenCalledTimes(isHeard ? 1 : 0)
})

// The call goes through `kqt`, yet the script keeps the callback in a slot of `Orvela`. The answer
// false must arrive as a value and not be taken for a missing one.
test('an answer reaches the function that the page gave', async () => {
  jest.mocked(nativeIsWXAppInstalled).mockResolvedValue(false)
  const callback = jest.fn()
  openPage().kqt.isWXAppInstalled?.(callback)
  await settled()
  expect(callback.mock.calls).toEqual([[false]])
})

test.each([
  ['a piece of news with its readers counted', { newstype: '../2', newsid: 7 }, `${Product}/wechat/#/a?b=1&shareId=S`],
  ['without a kind as it is', { newsid: 7 }, `${Product}/wechat/#/a?b=1`],
])('shares %s', async (_case, ids, linkToCopy) => {
  answer({ errorCode: 1, data: { SHARE_ID: 'S' } })
  openPage().Orvela.toGoShare?.(JSON.stringify({ url: 'wechat/#/a?b=1', ...ids }))
  await settled()
  expect(showShareSheet).toHaveBeenCalledWith(expect.objectContaining({ linkToCopy }))
  // The parameters of a page can't change the address of the request.
  for (const [{ url }] of jest.mocked(httpPost).mock.calls) expect(url).toMatch(/\/shareReport\/..%2F2\/7$/)
})

test('shares nothing once the browser has gone on to another page', async () => {
  answer({ errorCode: 1, data: { SHARE_ID: 'S' } })
  openPage({ isStillThere: false }).Orvela.toGoShare?.(JSON.stringify({ url: '/a', newstype: 2, newsid: 7 }))
  await settled()
  // The request had already gone out. Only its answer is ignored, so no sheet opens over the next
  // page.
  expect(httpPost).toHaveBeenCalledTimes(1)
  expect(showShareSheet).not.toHaveBeenCalled()
})

// The quotation mark in the first address shows that values are escaped on their way into the
// page's script. The last case reports success but has no address, and must end in an error toast.
test.each([
  [
    'gives the page both addresses',
    { errorCode: '1', message: '成功', data: { url: '/"b' } },
    ['/"b', '/"b'],
    undefined,
  ],
  [
    'says why a picture was refused',
    { errorCode: '0', message: '图片过大', data: { url: '/b' } },
    undefined,
    '图片过大',
  ],
  ['calls no upload without a picture a success', { errorCode: '1', message: '成功' }, undefined, /网络/],
])('an upload %s', async (_case, reply, given, told) => {
  answer(reply)
  const page = openPage()
  page.uploadPhotoCallback = jest.fn()
  page.Orvela.uploadPhoto?.()
  await settled()
  // Plays the advisor's choice by calling the handler that the sheet was opened with. It exists
  // only after the first wait.
  showPhotoSheet.mock.lastCall[0].onPhotoSlected('/picture.jpg')
  await settled()
  // `lastCall` is undefined if the page's function was never called, which is what the failing
  // cases expect.
  expect(jest.mocked(page.uploadPhotoCallback).mock.lastCall).toEqual(given)
  if (told) expect(toast.mock.lastCall?.[0].message).toMatch(told)
  else expect(toast).not.toHaveBeenCalled()
})
