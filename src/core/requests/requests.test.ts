/*
 * Runs the app's request functions against a faked `httpPost`, so that the code between a screen's
 * call and the network really executes: address and body on the way out, parsing and reading on
 * the way back. A test sets the reply with `answer`, calls a request function, then checks the
 * sent call, the resolved value or the rejection. The mock is shared by the whole file, so a reply
 * stays in force until the next `answer` replaces it.
 */
import { httpPost } from '@/platform/http'
import { cancelAccountSendMobileCode, requestChangeLoginPassword, requestLogin } from './account'
import { requestPrivateFundHelp, requestRegisterConvert } from './assistant'
import { requestWalletTradeRecord } from './cofferly'
import { requestEditGroup, requestGroupMembers } from './groups'
import { requestChangeProductList, requestInsurancePlanDetail } from './insurance'
import { requestOnlineshopGeneral } from './onlineshop'
import { updatePersonalInformation } from './personalCard'
import { requestAssociateCustomer } from './planningCustomers'
import { requestPosterList } from './posters'
import { requestPrivateProductPerformance } from './privatePerformance'
import { getShareId } from './shareId'

// Jest hoists this call above the imports, so the request modules already load with the fake. The
// module's other exports stay real.
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
/**
 * The reply travels as JSON text, as it would from the network. The spread comes last, so a case
 * could also override `status`.
 */
const answer = (reply: object) =>
  jest.mocked(httpPost).mockResolvedValue({ status: 200, text: JSON.stringify({ status: 'success', ...reply }) })

// Addresses are compared by their end, bodies in full. An encoded id stays one segment of the
// path: "../1?a" must arrive as "..%2F1%3Fa". An empty introduction is still sent, as
// "INTRODUCTION=", which differs from leaving it out.
test.each<[string, () => Promise<unknown>, url: string, body: string]>([
  ["a group's members", () => requestEditGroup(12, 'A', ['3', '5']), 'groupUpdate/12', 'groupName=A&userIds=3%2C5'],
  ['an id that would change the path', () => requestGroupMembers('../1?a', '2'), 'List/2/..%2F1%3Fa', ''],
  ['a share', () => getShareId({ id: 'A/1', type: '4' }), 'shareReport/4/A%2F1', 'id=A%2F1&type=4'],
  ['one part of a card', () => updatePersonalInformation({ introduction: '' }), 'updatePersonInfo', 'INTRODUCTION='],
])('sends %s', async (_case, ask, url, body) => {
  answer({})
  await ask()
  const sent = jest.mocked(httpPost).mock.lastCall![0]
  expect(sent.url.endsWith(url)).toBe(true)
  expect(sent.body).toBe(body)
})

test.each<[string, () => Promise<unknown>]>([
  ['sign-in', () => requestLogin({ username: '1', password: '2' })],
  ['new password', () => requestChangeLoginPassword({ OLDPASSWORD: '1', NEWPASSWORD: '2' })],
  ['code', cancelAccountSendMobileCode],
])('a refused %s fails, whatever comes with the refusal', async (_case, ask) => {
  // The outer status is still "success" and DATA is an object, so neither gives the refusal away;
  // only FLAG does. MSG has to become the error's message.
  answer({ RETURN: { FLAG: 'F', MSG: '不正确', DATA: {} } })
  await expect(ask()).rejects.toMatchObject({ message: '不正确' })
})

// `toEqual` skips undefined members, so `total: undefined` also matches a record without a total,
// but not a total of 0.
test.each<[string, () => Promise<unknown>, object, unknown]>([
  ['no plan', () => requestInsurancePlanDetail({ customerId: '1' }), {}, null],
  [
    'a page outside the data',
    () => requestPosterList({ page: '1', rows: '9', TAG_ID: '' }),
    { total: '3' },
    { total: 3, rows: [] },
  ],
  ['a report without its list', requestRegisterConvert, { data: { curDate: null } }, { curDate: '', list: null }],
  [
    'a link that was made, though nothing comes with it',
    () => requestAssociateCustomer({ customerUserId: '1', customerId: '2', originalUserId: null }),
    {},
    null,
  ],
  // A list ends with the first page that isn't full.
  [
    'a day without a net value as a row of its own',
    () => requestPrivateProductPerformance({ productId: '1', dateFalg: '5' }),
    { data: { rows: [{ valueDate: 7, netValue: null }] } },
    { total: 0, rows: [{ valueDate: 7, netValue: null }], isListed: true },
  ],
  // A total of 0 would end the list.
  ['an unknown total', () => requestPrivateFundHelp('1', '9'), { data: { rows: [] } }, { total: undefined, rows: [] }],
])('reads %s', async (_case, ask, reply, expected) => {
  answer(reply)
  await expect(ask()).resolves.toEqual(expected)
})

// The reply holds a small "t", so the comparison must heed case. The notice list is missing from
// it and has to read as an empty one.
test('only "T" makes a new advisor', async () => {
  answer({ data: { Flag: 't' } })
  await expect(requestOnlineshopGeneral()).resolves.toMatchObject({ isNewShopManager: false, noticeList: { total: 0 } })
})

test('no list of products is a failure, an empty one is not', async () => {
  const ask = () => requestChangeProductList({} as Parameters<typeof requestChangeProductList>[0])
  answer({ data: { insuranceProgrammeList: [] } })
  await expect(ask()).resolves.toEqual([])
  answer({ data: {} })
  await expect(ask()).rejects.toThrow()
})

test('a transfer is a present only where it is marked as one', async () => {
  const marks = [1, 'Y', true, 0, '0', false, '', null]
  answer({ data: { dataList: marks.map((PROMOTION) => ({ PROMOTION })) } })
  const transfers = await requestWalletTradeRecord({} as Parameters<typeof requestWalletTradeRecord>[0])
  // Marks are matched to transfers by index, so the rows must keep the server's order. The text
  // "0" is truthy in JavaScript, yet has to count as unmarked.
  expect(marks.filter((_mark, index) => transfers[index]?.isPromotion)).toEqual([1, 'Y', true])
})
