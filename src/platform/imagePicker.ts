import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'

export type PickOptions = {
  /** The wanted size; with `cropping` the advisor cuts the picture to these proportions. */
  width?: number
  height?: number
  cropping?: boolean
  /** 0 to 1 */
  compressImageQuality?: number
}

/** Each gives the address of the picture's file, or null when the advisor leaves without one. */
export type ImagePicker = {
  fromCamera(options?: PickOptions): Promise<string | null>
  fromAlbum(options?: PickOptions): Promise<string | null>
}

export const imagePicker: ImagePicker = {
  fromCamera: async (options) => firstPicture(await launchCameraAsync(phoneOptions(options))),
  fromAlbum: async (options) => firstPicture(await launchImageLibraryAsync(phoneOptions(options))),
}

function phoneOptions({ width, height, cropping, compressImageQuality = 0.8 }: PickOptions = {}): ImagePickerOptions {
  return {
    mediaTypes: 'images',
    allowsEditing: cropping,
    aspect: width && height ? [width, height] : undefined,
    quality: compressImageQuality,
  }
}

const firstPicture = ({ assets }: { assets: { uri: string }[] | null }) => assets?.[0]?.uri ?? null
