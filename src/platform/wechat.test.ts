/*
 * Checks what `wechat.ts` sends to the WeChat module and how it turns the module's callbacks into
 * promises. The module is mocked, so each test decides what WeChat answers. `wechat.ts` keeps its
 * advisor and its registered flag between tests, so tests that depend on the promo code set their
 * own advisor first.
 */
import { type WeChatAnswer, weChatModule } from './weChatModule'
import { nativeRegisterWeChat, nativeShareLocalImage, nativeShareWebpage, setupWeChat, WXScene } from './wechat'

jest.mock('./weChatModule', () => ({
  weChatModule: { registerApp: jest.fn(), shareWebpage: jest.fn(), shareLocalImage: jest.fn() },
}))
const wechat = jest.mocked(weChatModule)

const share = (webpageUrl: string) =>
  nativeShareWebpage({ title: '', description: '', thumbImageUrl: '', webpageUrl, scene: WXScene.Session })
const advisorWith = (promoCode: () => Promise<string>) => setupWeChat({ promoCode, miniprogramType: () => 0 })

// The reset also drops recorded calls, so `calls[0]` belongs to the current case, and a refusal
// set by one test doesn't reach the next.
beforeEach(() => {
  wechat.shareWebpage.mockReset().mockImplementation((_record, answer) => answer(null, true))
})

test.each([
  ['carries the code', 'https://a.example/#/p', 'P1', 'https://a.example/#/p?promoCode=P1'],
  ['has one already', 'https://a.example/#/p?promoCode=P2', 'P1', 'https://a.example/#/p?promoCode=P2'],
  ['has no code to carry', 'https://a.example/#/p', '', 'https://a.example/#/p'],
])('a shared link %s', async (_case, url, code, shared) => {
  advisorWith(async () => code)
  await share(url)
  expect(wechat.shareWebpage.mock.calls[0]?.[0]).toMatchObject({ webpageUrl: shared })
})

test('a share that did not happen never passes for one that did', async () => {
  advisorWith(() => Promise.reject(new Error('offline')))
  await expect(share('https://a.example')).rejects.toThrow('offline')
  await expect(share('')).rejects.toThrow()
  expect(wechat.shareWebpage).not.toHaveBeenCalled()

  // An advisor without a code lets the share get as far as WeChat, whose refusal is then the
  // reason for the rejection.
  advisorWith(async () => '')
  wechat.shareWebpage.mockImplementation((_record, answer) => answer('refused', false))
  await expect(share('https://a.example')).rejects.toBe('refused')
})

test.each(['/var/a b.png', 'file:///var/a%20b.png'])('an iPhone gets the path of %s', async (imageUrl) => {
  wechat.shareLocalImage.mockImplementationOnce((_record, answer) => answer(null, true))
  await nativeShareLocalImage({ imageUrl, scene: WXScene.Session })
  expect(wechat.shareLocalImage.mock.lastCall?.[0]).toEqual({ imageUrl: '/var/a b.png', scene: WXScene.Session })
})

test('registers until it has worked once', async () => {
  // The first answer leaves the flag false, so the second call asks again and succeeds. The third
  // returns early, which makes two calls in all.
  const answers = [false, true]
  wechat.registerApp.mockImplementation((_id, _link, answer: WeChatAnswer) => answer('no', answers.shift() ?? false))
  await expect(nativeRegisterWeChat({ appId: 'a' })).rejects.toBe('no')
  await nativeRegisterWeChat({ appId: 'a' })
  await nativeRegisterWeChat({ appId: 'a' })
  expect(wechat.registerApp).toHaveBeenCalledTimes(2)
})
