import type * as Phone from './capture'

/** Phones have three dots to a point. On a desk's single ones, nobody could scan the code on a picture. */
const LEAST_SCALE = 3

export const captureView: typeof Phone.captureView = async (
  { current: view },
  { format = 'png', quality = 1 } = {},
) => {
  if (!view) throw new Error('There is nothing to capture')
  // The library redraws the page itself and is large.
  const { default: html2canvas } = await import('html2canvas')
  const scale = Math.max(window.devicePixelRatio, LEAST_SCALE)
  const canvas = await html2canvas(view as unknown as HTMLElement, { useCORS: true, scale })
  const type = format === 'jpg' ? 'image/jpeg' : 'image/png'
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, type, quality))
  if (!picture) throw new Error('The picture is too large to be drawn')
  return URL.createObjectURL(picture)
}
