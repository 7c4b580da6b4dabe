/*
 * Checks which screen, call or toast follows from an action code, and how a banner chooses between
 * its action and its page. HTTP, linking and WeChat are replaced by mocks, while navigation is a
 * bare `dispatch` whose payloads are read back as name and parameters. Only the star rating needs
 * a server answer, so the tests that may reach it wait for pending promises before they look.
 */
import type { Navigation } from '@/core/navigation'
import { host } from '@/platform/hostModule'
import { httpPost } from '@/platform/http'
import { linking } from '@/platform/linking'
import { settings } from '@/platform/settings'
import { nativeLaunchMiniProgram } from '@/platform/wechat'
import { handlePlannerAction, handlePlannerActionForBanner } from './handlePlannerAction'

// Only `httpPost` is replaced; the rest of the module stays real, so the answer's text still goes
// through the app's own reading of it.
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
jest.mock('@/platform/linking', () => ({ linking: { open: jest.fn() } }))
jest.mock('@/platform/wechat', () => ({ nativeLaunchMiniProgram: jest.fn(), setupWeChat: jest.fn() }))

const dispatch = jest.fn()
const navigation = { dispatch } as unknown as Navigation
const opened = () => dispatch.mock.calls.map(([{ payload }]) => [payload.name, payload.params])
const toasts = () => jest.mocked(host.module.toast).mock.calls.map(([{ message }]) => message)
/**
 * A timer fires after the promise callbacks already queued, so a mocked answer has been handled by
 * the time this resolves.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

// This forgets the recorded calls but keeps mocked results, so each test starts counting at zero.
beforeEach(() => jest.clearAllMocks())

test.each([
  ['0', 'Web', { uri: 'https://a.example', title: '' }],
  ['1', 'Poster', undefined],
  ['2', 'PromoteLinks', { type: 'link' }],
  ['3', 'Products', undefined],
  ['4', 'CustomerDynamic', { index: 1 }],
  ['5', 'CustomerDynamic', { index: 0 }],
  ['8', 'ShareRevenue', undefined],
  ['15', 'StarWealthAdvisor', { starDetail: expect.objectContaining({ currentStar: '2' }) }],
  ['16', 'TervaleHealthPackage', undefined],
  ['17', 'KqSchoolGoldCoin', undefined],
])('action %s opens %s', async (actionCode, name, params) => {
  // Here errorCode 1 is the success; the test with errorCode 0 below expects the failure message.
  jest.mocked(httpPost).mockResolvedValue({ status: 200, text: '{"errorCode":1,"data":{"currentStar":"2"}}' })
  handlePlannerAction(navigation, { actionCode, url: 'https://a.example' })
  await settled()
  expect(opened()).toEqual([[name, params && expect.objectContaining(params)]])
})

test('an action that leads straight to a document opens it in the viewer', () => {
  // The address has a leading space, which must be gone by the time it reaches the viewer.
  handlePlannerAction(navigation, { actionCode: '0', url: ' https://a.example/计划.pdf', title: '计划' })
  expect(opened()).toEqual([['PDF', { fileUri: 'https://a.example/计划.pdf', title: '计划' }]])
})

test('action 14 dials a number, and 18 opens a mini program', () => {
  // Without a number nothing is dialled, so just one call is expected for the two actions.
  handlePlannerAction(navigation, { actionCode: '14' })
  handlePlannerAction(navigation, { actionCode: '14', phone: '400' })
  expect(jest.mocked(linking.open).mock.calls).toEqual([['tel:400']])
  handlePlannerAction(navigation, { actionCode: '18', path: 'a' })
  // An empty `userName` is passed on as it is; only a missing one is replaced by the app's own
  // mini program.
  handlePlannerAction(navigation, { actionCode: '18', userName: '' })
  const { miniProgram } = settings.weChat
  expect(jest.mocked(nativeLaunchMiniProgram).mock.calls).toEqual([
    [{ userName: miniProgram, path: 'a' }],
    [{ userName: '', path: '' }],
  ])
})

// The number 0 isn't the text '0', and 'constructor' would be found on a plain object, though not
// in a Map.
test.each(['6', '19', 0, undefined, 'constructor'])('action %s asks for an update', (actionCode) => {
  handlePlannerAction(navigation, { actionCode } as object)
  expect(toasts()).toEqual(['暂不支持该功能，请升级到更新版本'])
})

test('a star rating that does not arrive is told', async () => {
  jest.mocked(httpPost).mockResolvedValue({ status: 200, text: '{"errorCode":0,"message":"暂无评级"}' })
  handlePlannerAction(navigation, { actionCode: '15' })
  await settled()
  expect(toasts()).toEqual(['暂无评级'])
})

const url = 'https://b.example'
// Only the first "点击查看" is cut from a title, so the one at the end of the page case stays. The
// last case has a good `url` too, yet unreadable action text doesn't fall back to it.
test.each([
  ['the action before the page', { url, urlParam: '{"actionCode":"3"}' }, [['Products', undefined]]],
  [
    'the page where there is no action',
    { url, urlParam: '{}', title: '点击查看早报点击查看' },
    [['Web', expect.objectContaining({ uri: url, title: '早报点击查看' })]],
  ],
  ['nothing without either', { urlParam: '{}' }, []],
  ['nothing for an action that is not readable', { url, urlParam: '{' }, []],
])('a banner opens %s', (_case, banner, expected) => {
  handlePlannerActionForBanner(navigation, banner)
  expect(opened()).toEqual(expected)
})
