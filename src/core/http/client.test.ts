/*
 * Checks the main HTTP client from the form it posts to the error it rejects with, replacing only
 * `httpPost` and keeping the real store, session and queue code. `answer` queues one reply for the
 * next post, so it has to run before the request that should receive it. The tests of late answers
 * use `ask` instead, which sends first and lets the test deliver the reply after the session or
 * the advisor has changed.
 */
import { httpPost } from '@/platform/http'
import { inTurn } from '../inTurn'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { ovlRequest, ovlRequestCommon, setupHttpBaseUrl, setupSessionTimeoutHandler } from './client'
import { NETWORK_BUSYNESS } from './errors'
import { endSession } from './session'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))

const post = jest.mocked(httpPost)
const answer = (body: unknown, status = 200) => post.mockResolvedValueOnce({ status, text: JSON.stringify(body) })

const onTimeout = jest.fn()
// The base address, the timeout handler and the user id outlive a test in module or store state,
// so they are set again each time.
beforeEach(() => {
  jest.clearAllMocks()
  setupHttpBaseUrl('https://api.example')
  setupSessionTimeoutHandler(onTimeout)
  store.dispatch(setUserId(''))
})

test.each([
  ['empty rows in the envelope', { RETURN: { rows: [], FLAG: 'F' } }],
  ['data in the envelope, whatever its flag', { RETURN: { DATA: {}, FLAG: 'F' } }],
  ['the flag alone', { RETURN: { FLAG: 'T' } }],
  ['rows', { rows: [] }],
  ['the code 1', { errorCode: 1 }],
  ['the code "1"', { errorCode: '1' }],
  ['the status', { status: 'success' }],
])('accepts %s', async (_case, reply) => {
  answer(reply)
  await expect(ovlRequest({ path: '/x' })).resolves.toEqual(reply)
})

// The code '-2' as text isn't the number -2, so it is passed on without calling the timeout
// handler.
test.each([
  [
    'the envelope speaks last',
    { status: 'fail', message: 'a', errorMessage: 'b', RETURN: { MSG: 'c' } },
    ['', 'fail', 'c'],
  ],
  ['a code of 0 is none', { errorCode: 0, errorMessage: 'x' }, ['', '', 'x']],
  ['a code as text is kept', { errorCode: '-2' }, ['-2', '', NETWORK_BUSYNESS]],
  ['a list', [], ['', '', NETWORK_BUSYNESS]],
])('refuses with the right words: %s', async (_case, reply, [code, status, message]) => {
  answer(reply)
  await expect(ovlRequest({ path: '/x' })).rejects.toEqual({ code, status, message })
  expect(onTimeout).not.toHaveBeenCalled()
})

test('does not read the reply of a failed delivery', async () => {
  // The body claims success, but the status 500 rejects before it is parsed, so neither 'success'
  // nor 'm' gets through.
  answer({ status: 'success', message: 'm' }, 500)
  const error = await ovlRequest({ path: '/x' }).catch((caught) => caught)
  expect(error).toMatchObject({ code: '', status: '', message: '服务器繁忙，请稍后再试' })
  expect(error.errorMessage).toBe(error.message)

  post.mockRejectedValueOnce(undefined)
  await expect(ovlRequest({ path: '/x' })).rejects.toMatchObject({ message: NETWORK_BUSYNESS })
})

test('writes the form and the address', async () => {
  answer({ rows: [] })
  // Null and undefined are left out, while 0 and false are sent. The path has the common beginning
  // only at its end, and therefore still gets it in front.
  await ovlRequestCommon({ path: '/a/fundmobile/rest', params: { a: null, b: 'x y&', c: 0, d: undefined, e: false } })
  answer({ rows: [] })
  await ovlRequestCommon({ path: '/fundmobile/rest/a' })
  expect(post.mock.calls.map(([{ url, body }]) => [url, body])).toEqual([
    ['https://api.example/fundmobile/rest/a/fundmobile/rest', 'b=x%20y%26&c=0&e=false'],
    ['https://api.example/fundmobile/rest/a', ''],
  ])
})

describe('an answer that comes late', () => {
  /** Sends a request, and returns the function that delivers its reply. */
  async function ask(subject = 'x') {
    let deliver = (_body: unknown) => {}
    post.mockReturnValueOnce(
      new Promise((resolve) => {
        deliver = (body) => resolve({ status: 200, text: JSON.stringify(body) })
      }),
    )
    const settled = jest.fn()
    // `settled` takes both outcomes, so if it was never called, the request is still pending.
    inTurn(subject, () => ovlRequest({ path: '/x' })).then(settled, settled)
    // `send` awaits before it notes the session and posts. The flush lets this happen before the
    // test changes the session or the advisor.
    await flush()
    return {
      settled,
      async deliver(body: unknown) {
        deliver(body)
        await flush()
      },
    }
  }

  test('ends the session that it was asked in, but no later one', async () => {
    store.dispatch(setUserId('A'))
    const first = await ask('first')
    const second = await ask('second')
    await first.deliver({ errorCode: -2, message: 'm' })
    expect(onTimeout).toHaveBeenCalledTimes(1)
    expect(first.settled).toHaveBeenCalledWith({ code: -2, status: '', message: 'm' })

    await endSession(async () => {})
    await second.deliver({ errorCode: -2 })
    expect(onTimeout).toHaveBeenCalledTimes(1)
    expect(second.settled).toHaveBeenCalled()
  })

  test('reaches nobody when another advisor has signed in, and holds up nothing of theirs', async () => {
    store.dispatch(setUserId('A'))
    const ofAdvisorA = await ask()
    store.dispatch(setUserId('B'))
    await ofAdvisorA.deliver({ rows: ['of A'] })
    // The request of A neither resolves nor rejects, yet the next one on the same subject 'x' must
    // go through for B.
    expect(ofAdvisorA.settled).not.toHaveBeenCalled()
    answer({ rows: ['of B'] })
    await expect(inTurn('x', () => ovlRequest({ path: '/x' }))).resolves.toEqual({ rows: ['of B'] })
    await endSession(async () => {})
    store.dispatch(setUserId('A'))
    answer({ rows: ['of A again'] })
    await expect(inTurn('x', () => ovlRequest({ path: '/x' }))).resolves.toEqual({ rows: ['of A again'] })
  })
})

/**
 * `setImmediate` fires after the pending promise callbacks, so a chain of settled promises has run
 * by then.
 */
const flush = () => new Promise((resolve) => setImmediate(resolve))
