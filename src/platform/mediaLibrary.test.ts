import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'
import { mediaLibrary } from './mediaLibrary'

jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }))

test.each<[typeof Platform.OS, number | string, number]>([
  ['android', 29, 0],
  ['android', 31, 1],
  ['ios', '18.0', 0],
])('%s %s saves %d pictures where the permission is refused for good', async (os, version, saved) => {
  jest.mocked(Asset.create).mockClear()
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain: false } as never)
  jest.replaceProperty(Platform, 'OS', os)
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  await mediaLibrary.save('file:///picture.png').catch(() => {})
  expect(Asset.create).toHaveBeenCalledTimes(saved)
})
