/*
 * Shows the opening layer and reports its visibility to the rest of the app. The stored banner
 * decides the content: with one, its picture and button; without one, the bundled art and texts
 * that fade in. RefRootVideoModal holds whether the layer is up, and both the countdown and a tap
 * on the banner end it by calling dismiss. Showing and hiding are announced as
 * OnVideoModalChanged, which the banner handler listens to.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/basics'
import { Layer } from '@/components/Layer'
import { EventBus } from '@/core/appEvents'
import { colors, dimensions, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { BannerImageView } from './BannerImageView'
import { readOpeningBanner, setGlobalOpeningBanner } from './openingBanner'
import { RefRootVideoModal } from './openingModal'
import { VideoCountDown } from './VideoCountDown'

/** Covers the app for the first seconds with the banner stored in the last run, or with the app's own picture. */
export function VideoModal() {
  const isShown = RefRootVideoModal.useIsShowing()
  // Read once, on mount, so the content can't switch while the layer is up, even if a refresh
  // stores another banner or the end time passes.
  const [banner] = useState(() => readOpeningBanner(Date.now()))
  // The banner has to be stored before dismiss: once the layer is hidden, OnVideoModalChanged
  // makes the handler take the tapped banner. When the countdown ends the layer instead, nothing
  // is stored and the handler finds null.
  const openBanner = () => {
    if (banner) setGlobalOpeningBanner(banner)
    RefRootVideoModal.dismiss()
  }
  return (
    <Layer
      isShown={isShown}
      level="overlay"
      enterDuration={0}
      backdropOpacity={0}
      onBackKey={() => {}}
      onShown={() => EventBus.emit('OnVideoModalChanged', { toVisible: true })}
      onHidden={() => EventBus.emit('OnVideoModalChanged', { toVisible: false })}
      style={styles.modal}
    >
      {banner ? <BannerImageView banner={banner} onPress={openBanner} style={styles.fill} /> : <OpeningArt />}
      <View style={styles.top}>
        <VideoCountDown
          seconds={5}
          isRunning={isShown}
          onCompleted={RefRootVideoModal.dismiss}
          style={styles.countDown}
        />
        {!banner && <OpeningTexts />}
      </View>
    </Layer>
  )
}

/**
 * The art is 120 short of the device height, which leaves room for the logo strip of 120 at the
 * bottom.
 */
function OpeningArt() {
  return (
    <>
      <Entrance duration={300} style={styles.art}>
        <Image source={images.bgSplash} resizeMode="cover" style={styles.fill} />
      </Entrance>
      <View style={styles.flexible} />
      <View style={styles.bottom}>
        <Image source={images.icSplashLogoNew} resizeMode="contain" style={styles.logo} />
      </View>
    </>
  )
}

function OpeningTexts() {
  return (
    <Entrance duration={1000} rise={10} style={styles.texts}>
      {[images.icSplashText1, images.icSplashText2, images.icSplashText3].map((text, index) => (
        <Image key={index} source={text} resizeMode="contain" style={styles.text} />
      ))}
    </Entrance>
  )
}

type EntranceProps = { duration: number; rise?: number; style: StyleProp<ViewStyle>; children: ReactNode }

/** Starts when the host's launch screen has gone. */
function Entrance({ duration, rise = 0, style, children }: EntranceProps) {
  // Created once and kept across renders; a new value on each render would lose the progress of
  // the running animation.
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay: 300,
      easing: Easing.out(Easing.quad),
      useNativeDriver: canUseNativeDriver,
    })
    entrance.start()
    // Stops the animation on unmount, and before a new one starts when duration changes.
    return () => entrance.stop()
  }, [progress, duration])
  // One value drives both fade and movement. With a rise of 10, the content starts 10 below its
  // place, is 5 below at a progress of 0.5 and ends at 0. The default rise of 0 leaves only the
  // fade.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] })
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  modal: { justifyContent: 'flex-start', alignItems: 'stretch', backgroundColor: colors.white },
  fill: { width: '100%', height: '100%' },
  art: { width: dimensions.sw, height: dimensions.deviceHeight - 120 },
  flexible: { flex: 1 },
  bottom: { width: dimensions.sw, height: 120, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 45 },
  logo: { width: 106, height: 38 },
  top: { position: 'absolute', top: dimensions.statusBarHeight, width: '100%', alignItems: 'flex-end' },
  countDown: { paddingTop: 20, paddingBottom: 40, paddingLeft: 6, paddingRight: 12 },
  texts: { marginRight: 58, gap: 20 },
  text: { width: 88, height: (88 * 22) / 65 },
})
