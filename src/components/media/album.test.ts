/*
 * Runs the album functions with files, permissions and the media library mocked, while the code
 * between them, such as the permission manager, is real. What counts is how often, and with which
 * file, the library is asked to save.
 */
import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { type PermissionState, permissions } from '@/platform/permissions'
import { downloadImageToAlbum, saveImageFileToAlbum } from './album'

jest.mock('@/platform/files', () => ({ files: { download: jest.fn() } }))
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
  // Saving returns no promise to wait for. A timer fires only after the promise callbacks that are
  // already queued, so the mocked steps are done by then.
  await new Promise((resolve) => setTimeout(resolve))
  expect(mediaLibrary.save).toHaveBeenCalledTimes(times)
})

test('a second picture is saved while the first is on its way', async () => {
  jest.mocked(mediaLibrary.save).mockClear()
  jest.mocked(permissions.check).mockResolvedValue('granted')
  const arrive: (() => void)[] = []
  // Each download waits in the list until the test lets it arrive, and gives its own address as
  // the file, which shows whose picture was saved.
  jest.mocked(files.download).mockImplementation((url) => new Promise((come) => arrive.push(() => come(url))))
  const pause = () => new Promise((resolve) => setTimeout(resolve))
  for (const imageUrl of ['/one.jpg', '/two.jpg', '/two.jpg']) {
    downloadImageToAlbum({ imageUrl, saved: '已保存到相册' })
    await pause()
  }
  for (const come of arrive) come()
  await pause()
  expect(jest.mocked(mediaLibrary.save).mock.calls).toEqual([['/one.jpg'], ['/two.jpg']])
})
