/*
 * Checks the addresses that the page functions hand to navigation. The real store gets the test
 * domains before each case, and navigation is a stub whose dispatch records the action, from which
 * the address is read.
 */
import { OVLDomains, ZIRivuDomains } from '@/core/http/domains'
import type { Navigation } from '@/core/navigation'
import { setDomains } from '@/core/store/slices/domains'
import { store } from '@/core/store/store'
import { host } from '@/platform/hostModule'
import { pushToPensionCalculatorScreen, pushToShareArticleWeb, pushToWechatFundDetail } from './fixedPages'

const { Test } = OVLDomains
const dispatch = jest.fn()
const navigation = { dispatch } as unknown as Navigation
// The recorded calls must be cleared, because the last test expects no dispatch at all and would
// otherwise see those of earlier cases.
beforeEach(() => {
  dispatch.mockClear()
  store.dispatch(setDomains({ ovlDomain: Test, zirivuDomain: ZIRivuDomains.Test }))
})

// In the last case, joining '.other.example' directly to the domain would produce a different host
// name; the inserted slash keeps it a path on our host.
test.each([
  [
    'the fund site of the chosen environment',
    () => pushToPensionCalculatorScreen(navigation),
    `${ZIRivuDomains.Test}/wechat/#/pensionFirst`,
  ],
  [
    'an article by its whole address',
    () => pushToShareArticleWeb(navigation, { shareUrl: 'https://a.example/?b=1&c=2#d' }),
    `${Test}/wechat/#/shop/previewShareArticle?shareUrl=https://a.example/?b=1&c=2#d`,
  ],
  [
    'a path without its slash on our own host',
    () => pushToWechatFundDetail(navigation, { url: '.other.example', proudctName: '' }),
    `${Test}/.other.example`,
  ],
])('opens %s', (_case, open, uri) => {
  open()
  expect(dispatch.mock.lastCall?.[0].payload.params.uri).toBe(uri)
})

// A null address must end before navigation is touched, with a toast as its only effect.
test('a fund without a page says so', () => {
  pushToWechatFundDetail(navigation, { url: null, proudctName: 'A' })
  expect(dispatch).not.toHaveBeenCalled()
  expect(host.module.toast).toHaveBeenCalled()
})
