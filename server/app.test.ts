/*
 * Tests the server by injected requests, without opening a port: sessions, replies held back on
 * purpose, and whether the friends' holdings agree with their trades. One server in test mode is
 * shared by the tests, so what one of them changes is still there for the next. `ask` merges the
 * reply's body with its status and session id. It keeps no cookies, so a test has to pass the
 * `sid` on itself.
 */
import type { FastifyInstance } from 'fastify'
import { createServer } from './app'
import { allAdvisors, samplePassword } from './data/advisors'
import { friendsOf, stock } from './data/friends'
import { netValue } from './data/products'

let server: FastifyInstance
beforeAll(async () => {
  server = (await createServer({ isTest: true })).server
})
afterAll(() => server.close())

async function ask(url: string, payload: object = {}, sid = '') {
  const reply = await server.inject({ method: 'POST', url, payload, cookies: { sid } })
  // `code` and `sid` come last and so replace fields of the same name in the body. Without a new
  // cookie `sid` is ''.
  return { ...reply.json(), code: reply.statusCode, sid: reply.cookies.find(({ name }) => name === 'sid')?.value ?? '' }
}
const signIn = (LOGPWD = samplePassword) => ask('/fundmobile/mobile/login', { LOGIN_INFO: '16800000001', LOGPWD })
const userInformation = (sid: string) => ask('/fundmobile/mobile/service', { SERVERID: '999999' }, sid)

test.each([
  ['/fundmobile/rest/wd/perm/permissionList', -2],
  ['/wechat/api/auth/appLogin', 401],
])('%s tells a visitor that the session is over', async (path, errorCode) => {
  // The HTTP status stays 200 even without a session; the body's errorCode tells it, with a value
  // that depends on the path.
  expect(await ask(path)).toMatchObject({ code: 200, errorCode })
})

test('a session lasts from the right password to the sign-out', async () => {
  expect(await signIn('wrong-1')).toMatchObject({ RETURN: { FLAG: 'F' }, sid: '' })
  const { sid } = await signIn()
  expect(await userInformation(sid)).toMatchObject({ RETURN: { LOGIN_NAME: '16800000001' } })
  await ask('/fundmobile/mobile/logout', {}, sid)
  expect(await userInformation(sid)).toMatchObject({ errorCode: -2 })
})

test('a test lets the second reply arrive before the first', async () => {
  const path = '/check-custom'
  await ask('/__test/replies', { path, hold: true, times: 2 })
  const arrived: string[] = []
  const replies = ['first', 'second'].map((name) => ask(path, { name }).then(() => arrived.push(name)))
  await new Promise((resolve) => setTimeout(resolve, 50))
  // The pause gives both calls time to arrive and be held. `nth` counts from 0, so 1 lets the
  // second go.
  await ask('/__test/release', { path, nth: 1 })
  await replies[1]
  await ask('/__test/release', { path })
  await Promise.all(replies)
  expect(arrived).toEqual(['second', 'first'])
})

test('what friends hold is what they bought and did not sell', () => {
  const friends = friendsOf(allAdvisors()[0]!).slice(0, 200)
  for (const friend of friends) {
    for (const { product, share, value } of friend.holdings) {
      const traded = friend.trades.filter((trade) => trade.product === product)
      // Buying 100 and redeeming 30 leaves 70.
      const left = traded.reduce((sum, trade) => sum + (trade.kind === 'redeem' ? -trade.share : trade.share), 0)
      // One decimal allows a difference below 0.05 for shares; 0 decimals allow one below 0.5 for
      // the value.
      expect(share).toBeCloseTo(left, 1)
      if (product.kind !== 'money') expect(value).toBeCloseTo(left * netValue(product), 0)
    }
    expect(stock(friend)).toBeGreaterThanOrEqual(0)
  }
  expect(new Set(friends.map(({ phone }) => phone)).size).toBe(friends.length)
})
