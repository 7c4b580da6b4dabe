import { httpGet } from './http'

test('a service of others that never answers is given up after a while, and gets no cookies', async () => {
  jest.useFakeTimers()
  const silent = { withCredentials: true, timeout: 0, open() {}, ontimeout() {}, send() {} }
  silent.send = () => void (silent.timeout && setTimeout(() => silent.ontimeout(), silent.timeout))
  globalThis.XMLHttpRequest = jest.fn(() => silent) as never

  const answer = jest.fn()
  httpGet('https://quotes.example').catch(answer)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(answer).toHaveBeenCalled()
  expect(silent.withCredentials).toBe(false)
})
