import { useRef, useState } from 'react'
import { type ImageStyle, PixelRatio } from 'react-native'
import { CachedImage, type CachedImageProps } from '@/platform/CachedImage'
import { dimensions } from '@/res'

/** Android ends the app for a bitmap above 100 MB, and each pixel takes four bytes. */
const MAX_PIXELS = 25_000_000

type AutoSizeFastImageProps = Omit<CachedImageProps, 'contentFit'> & {
  width: number
  /** The height before the picture has loaded. */
  defaultHeight?: number
  onHeightChange?: (height: number) => void
}

/** A picture with a given width and the height that belongs to it. */
export function AutoSizeFastImage({
  width,
  defaultHeight = dimensions.sh,
  onHeightChange,
  onLoad,
  style,
  ...props
}: AutoSizeFastImageProps) {
  const [height, setHeight] = useState(defaultHeight)
  const reported = useRef(defaultHeight)

  const measure: AutoSizeFastImageProps['onLoad'] = (event) => {
    const next = (event.source.height * width) / event.source.width
    setHeight(next)
    if (next !== reported.current) {
      reported.current = next
      onHeightChange?.(next)
    }
    onLoad?.(event)
  }
  return <CachedImage {...props} contentFit="contain" style={[boxOf(width, height), style]} onLoad={measure} />
}

/** A picture is decoded at the size of its view, so a very long one gets a smaller view that is enlarged. */
function boxOf(width: number, height: number): ImageStyle {
  const scale = Math.max(1, PixelRatio.get() * Math.sqrt((width * height) / MAX_PIXELS))
  if (scale === 1) return { width, height }
  return {
    width: width / scale,
    height: height / scale,
    marginRight: width - width / scale,
    marginBottom: height - height / scale,
    transform: [{ scale }],
    transformOrigin: 'top left',
  }
}
