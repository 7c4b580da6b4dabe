import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker'

export type PickOptions = {
  /**
   * With `cropping`, the advisor cuts the picture to the proportions of `width` and `height`, and the result has this
   * size.
   */
  width?: number
  height?: number
  cropping?: boolean
  /** From 0 to 1. */
  compressImageQuality?: number
}

/** Both return the address of the picture's file, or null when the advisor chooses none. */
export type ImagePicker = {
  fromCamera(options?: PickOptions): Promise<string | null>
  fromAlbum(options?: PickOptions): Promise<string | null>
}

/** The longest side of a picture that isn't cropped. Small print on a certificate is still readable at this size. */
const LONGEST_SIDE = 2048

export const imagePicker: ImagePicker = {
  fromCamera: async (options) => fitted(await launchCameraAsync(phoneOptions(options)), options),
  fromAlbum: async (options) => fitted(await launchImageLibraryAsync(phoneOptions(options)), options),
}

/** The picture is taken in full quality, since it is compressed only once, at the end. */
function phoneOptions({ width, height, cropping }: PickOptions = {}): ImagePickerOptions {
  return {
    mediaTypes: 'images',
    allowsEditing: cropping,
    aspect: width && height ? [width, height] : undefined,
    quality: 1,
  }
}

/**
 * Reduces the picture and saves it in a common format. A camera's picture has several megabytes, which would take too
 * long on a weak network, and an iPhone's has a format that the servers don't know.
 */
async function fitted({ assets }: ImagePickerResult, options: PickOptions = {}) {
  const picture = assets?.[0]
  if (!picture) return null
  const manipulator = ImageManipulator.manipulate(picture.uri)
  const size = sizeOf(picture, options)
  if (size) manipulator.resize(size)
  const image = await manipulator.renderAsync()
  const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: options.compressImageQuality ?? 0.8 })
  manipulator.release()
  image.release() // its memory holds four bytes for each pixel
  return uri
}

/**
 * The new length of one side; the other follows in proportion, since iPhones crop to squares only. Null if the picture
 * is small enough.
 */
function sizeOf(picture: { width: number; height: number }, { cropping, width }: PickOptions) {
  const longSide = picture.width < picture.height ? 'height' : 'width'
  const [side, limit] = cropping && width ? (['width', width] as const) : ([longSide, LONGEST_SIDE] as const)
  return picture[side] > limit ? { [side]: limit } : null
}
