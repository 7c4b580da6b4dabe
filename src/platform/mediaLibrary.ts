import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

export type MediaLibrary = {
  /** Puts a picture or video file of the phone into its album. */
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

/** From Android 11 on an app may add pictures without asking. The library asks up to 12L, and takes a refusal for one. */
const needsPermission = () => Platform.OS !== 'android' || Platform.Version < 30
