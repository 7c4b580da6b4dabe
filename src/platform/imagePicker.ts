import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker'

export type PickOptions = {
  /** With `cropping` the advisor cuts the picture to these proportions, and it comes in this size. */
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

/** The longer side of a picture that isn't cropped. Small print on a certificate can still be read. */
const LONGEST_SIDE = 2048

export const imagePicker: ImagePicker = {
  fromCamera: async (options) => fitted(await launchCameraAsync(phoneOptions(options)), options),
  fromAlbum: async (options) => fitted(await launchImageLibraryAsync(phoneOptions(options)), options),
}

/** The picture comes as it was taken: only what is sent in the end is compressed. */
function phoneOptions({ width, height, cropping }: PickOptions = {}): ImagePickerOptions {
  return {
    mediaTypes: 'images',
    allowsEditing: cropping,
    aspect: width && height ? [width, height] : undefined,
    quality: 1,
  }
}

/**
 * A camera's picture has several megabytes, which a weak network doesn't take in time, and an iPhone's has a format that
 * the servers don't know.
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
  image.release() // as many bytes as the picture has points, four times over
  return uri
}

/** One side, which the other follows: an iPhone cuts out squares only. Null for a picture that is small enough. */
function sizeOf(picture: { width: number; height: number }, { cropping, width }: PickOptions) {
  const longSide = picture.width < picture.height ? 'height' : 'width'
  const [side, limit] = cropping && width ? (['width', width] as const) : ([longSide, LONGEST_SIDE] as const)
  return picture[side] > limit ? { [side]: limit } : null
}
