import type * as Phone from './capture'

export const captureView: typeof Phone.captureView = async (view, options = {}) => {
  // The library redraws the page itself and is large.
  const { captureRef } = await import('react-native-view-shot')
  const picture = await captureRef(view, { format: 'png', quality: 1, result: 'data-uri', ...options })
  return URL.createObjectURL(await (await fetch(picture)).blob())
}
