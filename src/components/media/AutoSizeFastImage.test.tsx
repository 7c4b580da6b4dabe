/*
 * Renders the picture, hands its load handler the size of a very long page, and checks the
 * resulting style for both the memory of the bitmap and the space taken on screen.
 */
import { act, render } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { PixelRatio, StyleSheet } from 'react-native'
import { AutoSizeFastImage } from './AutoSizeFastImage'

test('the picture of a very long page fits what Android can draw, and is as high as the page', async () => {
  const { UNSAFE_getByType } = render(<AutoSizeFastImage source={{ uri: 'file:///page.png' }} width={360} />)
  // At a width of 360 the full height is 60,000 × 360 / 1080 = 20,000, the number expected below.
  const source = { width: 1080, height: 60_000 }
  await act(async () => UNSAFE_getByType(Image).props.onLoad({ source }))

  const { width, height, marginBottom, transform } = StyleSheet.flatten(UNSAFE_getByType(Image).props.style)
  expect(width * height * PixelRatio.get() ** 2 * 4).toBeLessThan(100 * 2 ** 20)
  // The margin makes up for the smaller view, so what follows starts below the enlarged picture.
  expect(height + marginBottom).toBeCloseTo(20_000)
  expect(height * transform[0].scale).toBeCloseTo(20_000)
})
