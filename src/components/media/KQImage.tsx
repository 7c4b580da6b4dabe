import { useState } from 'react'
import {
  Animated,
  Easing,
  type ImageResizeMode,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { Image } from '@/components/basics'
import { serverUrl } from '@/components/serverUrl'
import { useRootSelector } from '@/core/store/hooks'
import { CachedImage } from '@/platform/CachedImage'
import { useEachVisit, useVisit } from '@/platform/useVisit'
import { images } from '@/res'
import { canUseNativeDriver } from '@/res/device'

export type KQImageProps = {
  /** The size of the view. The picture fills it. */
  style: StyleProp<ViewStyle>
  /** A path on the server or a full address. */
  path?: string | null
  /** Shown if there is no path. With null the placeholder is shown instead. */
  emptySource?: ImageSourcePropType | null
  /** Shown while the picture is loading, and after a failure. */
  placeholder?: ImageSourcePropType
  resizeMode?: ImageResizeMode
  /** Stores the picture on the device. */
  cachable?: boolean
}

export function KQImage({
  style,
  path,
  emptySource = images.icDogAvatar,
  placeholder,
  resizeMode,
  cachable = true,
}: KQImageProps) {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const uri = serverUrl(path ?? '', domain)
  const [tries, setTries] = useState(0)
  return (
    <View style={[styles.box, style]}>
      {uri ? (
        <RemotePicture
          // Starts again with another address, because a recycled row may show another person.
          key={`${tries} ${uri}`}
          onRetry={() => setTries(tries + 1)}
          {...{ uri, placeholder, resizeMode, cachable }}
        />
      ) : (
        <Image source={emptySource ?? placeholder ?? images.icPlanner} style={styles.picture} />
      )}
    </View>
  )
}

type RemotePictureProps = Pick<KQImageProps, 'placeholder' | 'resizeMode' | 'cachable'> & {
  uri: string
  onRetry: () => void
}

function RemotePicture({ uri, placeholder, resizeMode, cachable, onRetry }: RemotePictureProps) {
  const [hasFailed, setHasFailed] = useState(false)
  const [opacity] = useState(() => new Animated.Value(0))
  const appear = () =>
    Animated.timing(opacity, {
      toValue: 1,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start()
  const picture = {
    source: { uri },
    style: styles.picture,
    onLoad: appear,
    onError: () => setHasFailed(true),
  }
  return (
    <>
      {hasFailed && <NextVisit onVisit={onRetry} />}
      {placeholder !== undefined && (
        <Animated.View style={[styles.layer, { opacity: Animated.subtract(1, opacity) }]}>
          <Image source={placeholder} style={styles.picture} />
        </Animated.View>
      )}
      <Animated.View style={[styles.layer, { opacity }]}>
        {cachable ? (
          <CachedImage {...picture} contentFit={contentFits[resizeMode ?? 'cover']} />
        ) : (
          <Image {...picture} resizeMode={resizeMode} />
        )}
      </Animated.View>
    </>
  )
}

/** A picture that failed would otherwise be missing for as long as its tab is open, which may be days. */
function NextVisit({ onVisit }: { onVisit: () => void }) {
  const visit = useVisit()
  useEachVisit(visit, () => visit > 0 && onVisit())
  return null
}

const contentFits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  none: 'none',
  // The cached view can't repeat a picture.
  repeat: 'cover',
} as const

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
})
