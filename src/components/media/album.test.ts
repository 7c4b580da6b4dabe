import { mediaLibrary } from '@/platform/mediaLibrary'
import { type PermissionState, permissions } from '@/platform/permissions'
import { saveImageFileToAlbum } from './album'

jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }))
jest.mock('@/platform/mediaLibrary', () => ({ mediaLibrary: { save: jest.fn(async () => {}) } }))

test.each<[PermissionState, PermissionState, number]>([
  ['granted', 'granted', 1],
  ['limited', 'limited', 1],
  ['denied', 'limited', 1],
  ['denied', 'denied', 0],
  ['blocked', 'blocked', 0],
])('a picture is saved where the album is %s, then %s: %d', async (state, answer, times) => {
  jest.mocked(mediaLibrary.save).mockClear()
  jest.mocked(permissions.check).mockResolvedValue(state)
  jest.mocked(permissions.request).mockResolvedValue(answer)
  saveImageFileToAlbum(async () => '/picture.jpg', { saved: '已保存到相册' })
  await new Promise((resolve) => setTimeout(resolve))
  expect(mediaLibrary.save).toHaveBeenCalledTimes(times)
})
