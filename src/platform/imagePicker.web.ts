import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import type { ImagePicker, PickOptions } from './imagePicker'

export const imagePicker: ImagePicker = {
  fromCamera: async (options) => take(await launchCameraAsync(), options),
  fromAlbum: async (options) => take(await launchImageLibraryAsync(), options),
}

async function take({ assets }: { assets: { uri: string }[] | null }, options: PickOptions = {}) {
  const uri = assets?.[0]?.uri
  if (!uri) return null
  const { width, height, cropping, compressImageQuality = 0.8 } = options
  return cropping && width && height ? cutOutMiddle(uri, width, height, compressImageQuality) : uri
}

/** Cuts out the middle of the picture, in place of the phone's cropping screen. */
async function cutOutMiddle(uri: string, width: number, height: number, quality: number) {
  const picture = new Image()
  picture.src = uri
  await picture.decode()
  const scale = Math.min(picture.naturalWidth / width, picture.naturalHeight / height)
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const left = (picture.naturalWidth - width * scale) / 2
  const top = (picture.naturalHeight - height * scale) / 2
  canvas.getContext('2d')?.drawImage(picture, left, top, width * scale, height * scale, 0, 0, width, height)
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality))
  if (!file) throw new Error('图片处理失败')
  return URL.createObjectURL(file)
}
