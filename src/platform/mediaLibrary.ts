import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

export type MediaLibrary = {
  /** Saves a picture or video file to the phone's album. */
  save(uri: string): Promise<void>
}

export const mediaLibrary: MediaLibrary = {
  async save(uri) {
    if (needsPermission()) {
      const { granted } = await requestPermissionsAsync(true)
      if (!granted) throw new Error('没有保存到相册的权限')
    }
    await Asset.create(uri)
  },
}

/**
 * From Android 11 on, apps may add pictures without a permission. The library would still ask for it up to Android 12L,
 * and report a refusal.
 */
const needsPermission = () => Platform.OS !== 'android' || Platform.Version < 30
