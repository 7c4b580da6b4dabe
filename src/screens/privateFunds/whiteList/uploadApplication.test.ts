/*
 * Runs the upload against prepared server answers and checks whether each is taken or refused, and
 * with which message.
 */
import { post } from '@/core/http/post'
import { uploadApplication } from './uploadApplication'

// Jest moves this above the imports, so uploadApplication already gets the fake and sends nothing.
jest.mock('@/core/http/post', () => ({ post: jest.fn() }))

test.each([
  [200, '{"errorCode":"1"}', 'taken'],
  [200, '', 'taken'],
  [200, '{"data":{}}', 'taken'],
  [200, '{"errorCode":0,"message":"照片过大"}', '照片过大'],
  [200, '{"RETURN":{"FLAG":"F","MSG":"请重新登录"}}', '请重新登录'],
  [500, '', '哎呀~似乎网络在开小差，请稍后再试哦！'],
])('an answer of %i %s: %s', async (status, text, expected) => {
  jest.mocked(post).mockResolvedValue({ status, text })
  // Success and failure both become a string, so one table column can hold either.
  const outcome = await uploadApplication('file:///photo.jpg').then(
    () => 'taken',
    ({ message }) => message,
  )
  expect(outcome).toBe(expected)
})
