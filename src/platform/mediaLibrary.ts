import { Asset, requestPermissionsAsync } from 'expo-media-library'

export type MediaLibrary = {
  /** Puts a picture or video file of the phone into its album. */
  save(uri: string): Promise<void>
}

export const mediaLibrary: MediaLibrary = {
  async save(uri) {
    const { granted } = await requestPermissionsAsync(true)
    if (!granted) throw new Error('没有保存到相册的权限')
    await Asset.create(uri)
  },
}
