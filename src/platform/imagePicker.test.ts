import { ImageManipulator } from 'expo-image-manipulator'
import { launchImageLibraryAsync } from 'expo-image-picker'
import { imagePicker, type PickOptions } from './imagePicker'

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}))

const avatar = { width: 156, height: 156, cropping: true }
const certificate = { width: 156, height: 156, cropping: false, compressImageQuality: 0.5 }

test.each<[string, PickOptions, [number, number], object | null]>([
  ['a cropped picture comes in the wanted size', avatar, [3000, 3000], { width: 156 }],
  ['a certificate stays readable', certificate, [3000, 4000], { height: 2048 }],
  ['a small picture is not blown up', certificate, [800, 600], null],
])('%s', async (_case, options, [width, height], size) => {
  const image = { saveAsync: jest.fn(async () => ({ uri: 'file:///small.jpg' })), release() {} }
  const manipulator = { resize: jest.fn(), renderAsync: async () => image, release() {} }
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(manipulator as never)
  const assets = [{ uri: 'file:///photo.heic', width, height }]
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never)

  expect(await imagePicker.fromAlbum(options)).toBe('file:///small.jpg')
  expect(manipulator.resize.mock.calls).toEqual(size ? [[size]] : [])
})
