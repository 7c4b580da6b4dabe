import { type ReactElement, type ReactNode, useRef, useState } from 'react'
import {
  Animated,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type ImageURISource,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { Image } from '@/components/basics'
import { canUseNativeDriver } from '@/res/device'
import { KQFitImage } from './KQFitImage'

/** The properties for the picture inside the box. A picture drawn by the owner must call `onLoad`. */
export type PlaceholderPictureProps = Pick<ImageProps, 'source' | 'resizeMode' | 'resizeMethod'> & {
  style: ImageStyle
  onLoadStart: () => void
  onLoad: () => void
  /** Gives the box the height of the picture. */
  onHeightChange: (height: number) => void
}

type PlaceholderImageProps = Pick<ImageProps, 'resizeMode' | 'resizeMethod'> & {
  style: ViewStyle & ImageStyle
  source?: ImageSourcePropType
  placeholder?: ImageSourcePropType
  placeholderElement?: ReactElement
  /** "image-fit" gives the box the picture's height, "custom" draws the result of `renderCustom`. */
  type: 'image' | 'image-cached' | 'image-fit' | 'image-cached-fit' | 'custom'
  renderCustom?: (picture: PlaceholderPictureProps) => ReactNode
  animDuration?: number
}

/** Shows a placeholder at once and fades to the picture when it has loaded. */
export function PlaceholderImage({
  style,
  source,
  placeholder,
  placeholderElement,
  type,
  renderCustom,
  resizeMode,
  resizeMethod,
  animDuration = 300,
}: PlaceholderImageProps) {
  const [height, setHeight] = useState(style.height)
  const [fade] = useState(() => new Animated.Value(0))
  const isLoaded = useRef(false)

  const onLoad = () => {
    if (isLoaded.current) return
    isLoaded.current = true
    // A fitted picture changes the height of the box first.
    const delay = type.endsWith('-fit') ? 200 : 0
    Animated.timing(fade, { toValue: 1, duration: animDuration, delay, useNativeDriver: canUseNativeDriver }).start()
  }
  const sized = { ...style, height }
  const picture = { source, style: sized, resizeMode, resizeMethod, onLoadStart: () => {}, onLoad }
  const placeholderOpacity = Animated.subtract(1, fade)
  return (
    <View style={[sized, styles.box]}>
      {placeholder !== undefined && (
        <Animated.Image source={placeholder} fadeDuration={0} style={[sized, { opacity: placeholderOpacity }]} />
      )}
      {placeholderElement && (
        <Animated.View style={[sized, { opacity: placeholderOpacity }]}>{placeholderElement}</Animated.View>
      )}
      <Animated.View style={[sized, styles.picture, { opacity: fade }]}>
        {type === 'image-fit' && (
          <KQFitImage {...picture} source={source as ImageURISource} onHeightChange={setHeight} />
        )}
        {type !== 'image-fit' && type !== 'custom' && <Image {...picture} />}
        {renderCustom?.({ ...picture, onHeightChange: setHeight })}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center' },
  picture: { position: 'absolute', justifyContent: 'center', alignItems: 'center' },
})
