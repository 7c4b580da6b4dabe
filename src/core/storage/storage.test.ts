import { asyncStore } from '@/platform/asyncStore'
import { getUser } from '../session/user'
import {
  generateFinalKey,
  getStorageFlag,
  getStorageItem,
  isDiffStorageDateFlag,
  setStorageFlag,
  setStorageItem,
  updateStorageDateFlag,
} from './storage'

jest.mock('../session/user', () => ({ getUser: jest.fn() }))
const user = jest.mocked(getUser)

beforeEach(async () => {
  await asyncStore.clear()
  user.mockResolvedValue({ userId: 'U 1' } as Awaited<ReturnType<typeof getUser>>)
})

test.each([
  [{ key: 'k' }, 'k'],
  [{ key: 'k', params: { a: null, b: 'x y' } }, 'k?a=&b=x%20y'],
  [{ key: 'k', params: { a: 1 }, userId: 'other', autoWithUserId: true }, 'k?a=1&userId=U%201'],
  [{ key: 'k', userId: 'U2' }, 'k?userId=U2'],
])('%j is kept under %s', async (options, key) => expect(await generateFinalKey(options)).toBe(key))

test('without the advisor nothing is read or written, least of all under a key that all share', async () => {
  await asyncStore.setItem('k', '1')
  user.mockRejectedValue(new Error('offline'))
  const own = { key: 'k', autoWithUserId: true }
  expect(await getStorageFlag({ ...own, defaultValue: false })).toBe(false)
  expect(await getStorageItem({ ...own, defaultValue: '' })).toBe('')
  await expect(getStorageItem(own)).rejects.toThrow('offline')
  await expect(setStorageItem({ ...own, value: 'mine' })).rejects.toThrow('offline')
  expect(await asyncStore.getItem('k')).toBe('1')
})

test('only "1" is a set flag', async () => {
  await setStorageItem({ key: 'k', value: 'true' })
  expect(await getStorageFlag({ key: 'k', defaultValue: true })).toBe(false)
  await setStorageFlag({ key: 'k', value: true })
  expect(await getStorageFlag({ key: 'k', defaultValue: false })).toBe(true)
})

test('a day flag holds for one day and one set of parameters', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 23) })
  expect(await isDiffStorageDateFlag('k')).toBe(true)
  updateStorageDateFlag('k', { b: '2', a: '1' })
  expect(await asyncStore.getItem('k')).toBe('20261217?a=1&b=2')
  expect(await isDiffStorageDateFlag('k', { a: '1', b: '2' })).toBe(false)
  expect(await isDiffStorageDateFlag('k', { a: '2' })).toBe(true)
  jest.setSystemTime(new Date(2026, 11, 18))
  expect(await isDiffStorageDateFlag('k', { a: '1', b: '2' })).toBe(true)
  jest.useRealTimers()
})
