/*
 * Tests when a stored banner may be shown and how a refresh changes the stored one. Only the
 * request is mocked, so refreshing and reading meet in the same store as in the app.
 */
import { ovlRequestCommon } from '@/core/http/client'
import { MMKVKeys } from '@/core/storage/userFlags'
import { fastStore } from '@/platform/fastStore'
import { readOpeningBanner, refreshOpeningBanner } from './openingBanner'

jest.mock('@/core/http/client', () => ({ ovlRequestCommon: jest.fn() }))

const banner = { image: '/a.png', startTime: '2030-05-10 08:00:00', endTime: '2030-05-10 20:00:00' }
/**
 * A date and time without a zone is read as local time, so the cases don't depend on the machine's
 * zone.
 */
const at = (time: string) => new Date(`2030-05-10T${time}`).getTime()

// Both ends of the period count as inside. An unreadable date or broken JSON gives null instead of
// an error.
test.each([
  ['07:59:59', banner, false],
  ['08:00:00', banner, true],
  ['20:00:00', banner, true],
  ['20:00:01', banner, false],
  ['12:00:00', { ...banner, endTime: 'soon' }, false],
  ['12:00:00', 'half a {', false],
])('at %s the stored banner %j shows: %s', (time, stored, isShown) => {
  fastStore.set(MMKVKeys.OpeningBannerJson, typeof stored === 'string' ? stored : JSON.stringify(stored))
  expect(readOpeningBanner(at(time)) !== null).toBe(isShown)
})

// The second refresh is rejected and must leave the banner alone; the third gets an answer without
// a banner and must clear it.
test('the banner stays when the server is down, and goes when the server has none', async () => {
  const noon = at('12:00:00')
  jest.mocked(ovlRequestCommon).mockResolvedValueOnce({ data: banner }).mockRejectedValueOnce('offline')
  await refreshOpeningBanner()
  await refreshOpeningBanner()
  expect(readOpeningBanner(noon)).toEqual(banner)
  jest.mocked(ovlRequestCommon).mockResolvedValueOnce({ data: null })
  await refreshOpeningBanner()
  expect(readOpeningBanner(noon)).toBeNull()
})
