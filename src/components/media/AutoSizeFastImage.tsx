import { useRef, useState } from 'react'
import { CachedImage, type CachedImageProps } from '@/platform/CachedImage'
import { dimensions } from '@/res'

type AutoSizeFastImageProps = CachedImageProps & {
  width: number
  /** The height until the picture has loaded. */
  defaultHeight?: number
  onHeightChange?: (height: number) => void
}

/** A picture as wide as it is told and as high as it needs. */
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
  return <CachedImage {...props} style={[{ width, height }, style]} onLoad={measure} />
}
