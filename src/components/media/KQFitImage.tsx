/*
 * Shows a picture and works out its height from its proportions and the width it was laid out
 * with. The proportions come from the props or, without them, from a separate size request for the
 * address. Until both the width and the proportions are known the fitted height is 0, unless the
 * style sets a height.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  type ImageProps,
  type ImageStyle,
  type ImageURISource,
  Image as NativeImage,
  type StyleProp,
  StyleSheet,
} from 'react-native'
import { Image } from '@/components/basics'

export type KQFitImageProps = Omit<ImageProps, 'source' | 'style'> & {
  source: ImageURISource | ImageURISource[]
  style?: StyleProp<ImageStyle>
  /** The size of the picture in pixels, if it is known. */
  originalWidth?: number
  originalHeight?: number
  onHeightChange?: (height: number) => void
}

/** A remote picture as wide as its parent, with the height that belongs to it. */
export function KQFitImage({
  source,
  style,
  originalWidth,
  originalHeight,
  onHeightChange,
  onLayout,
  ...props
}: KQFitImageProps) {
  const { width, height } = StyleSheet.flatten(style) ?? {}
  // A style may set both sizes or neither: one with only margins passes, one with only a width
  // throws. A full size in the style replaces the fitted one.
  if (style && (width === undefined) !== (height === undefined)) {
    throw new Error('Props error: size props must be present none or both of width and height.')
  }
  if ((originalWidth === undefined) !== (originalHeight === undefined)) {
    throw new Error('Props error: originalSize props must be present none or both of originalWidth and originalHeight.')
  }
  const [layoutWidth, setLayoutWidth] = useState(0)
  const [probed, setProbed] = useState({ width: 0, height: 0 })

  // Of several sources only the first is measured, so its proportions set the height for all of
  // them.
  const uri = (Array.isArray(source) ? source[0] : source)?.uri
  const isKnown = originalWidth !== undefined
  useEffect(() => {
    if (!uri || isKnown) return
    // Cleared when the address changes or the component unmounts, so a late answer for an earlier
    // picture can't overwrite the size of the current one.
    let isCurrent = true
    NativeImage.getSize(
      uri,
      (width, height) => isCurrent && setProbed({ width, height }),
      () => {}, // the picture itself reports the error to its owner
    )
    return () => {
      isCurrent = false
    }
  }, [uri, isKnown])

  const reportedHeight = useRef(0)
  const report = useEffectEvent((height: number) => {
    if (reportedHeight.current !== probed.height) onHeightChange?.(height)
    reportedHeight.current = probed.height
  })
  // Waits for both the layout and the measured size, which may arrive in either order. With a size
  // given from the start nothing is measured, and onHeightChange isn't called.
  useEffect(() => {
    if (layoutWidth > 0 && probed.width > 0) report((probed.height * layoutWidth) / probed.width)
  }, [layoutWidth, probed])

  const picture = originalWidth && originalHeight ? { width: originalWidth, height: originalHeight } : probed
  // A picture of 1200 × 800 laid out 360 wide gets 800 × 360 / 1200 = 240. The test for a width
  // above 0 avoids dividing by zero before the size is known.
  const fitHeight = picture.width > 0 ? Math.round((picture.height * layoutWidth) / picture.width) : 0
  return (
    <Image
      {...props}
      source={source}
      style={[style, width === undefined ? style && styles.grow : { width }, { height: height ?? fitHeight }]}
      onLayout={(event) => {
        onLayout?.(event)
        setLayoutWidth(event.nativeEvent.layout.width)
      }}
    />
  )
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } })
