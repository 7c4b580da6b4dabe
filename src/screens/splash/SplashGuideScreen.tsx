/*
 * Shows the guide's pictures side by side, one per screen width, with a button on the last.
 * Scrolling writes the offset into `scrollX`, which `Indicator` reads to move and fade its dots.
 * The button merely closes the screen; `onConfirmPress` is called by the unmount, so the caller
 * that waits for it goes on however the screen went away.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { Indicator } from './Indicator'
import type { SplashGuideParams } from './splashRoute'

/**
 * The button follows the last picture, but the dots are gone by the second page: a third picture
 * would leave page two with neither.
 */
const PAGES = [images.icSplashGuideOne, images.icSplashGuideTwo]

/** Shown once on each phone. The start waits until this screen is closed, in whatever way. */
function SplashGuideScreen({ navigation, route }: ScreenProps<SplashGuideParams>) {
  const { onConfirmPress } = route.params
  // Made once and kept for the life of the screen, since the scroll event and the dots must share
  // the same value.
  const [scrollX] = useState(() => new Animated.Value(0))
  useScreenBackKey(() => true)
  // The cleanup would also run if `onConfirmPress` changed while the guide is open, so the caller
  // must pass a stable function. `start.ts` passes a promise's `resolve`, for which a repeated
  // call has no effect.
  useEffect(() => () => onConfirmPress(), [onConfirmPress])
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], { useNativeDriver: false })}
      >
        {PAGES.map((picture, index) => (
          <View key={index} style={styles.page}>
            <Image source={picture} resizeMode="contain" style={styles.page} />
            {index === PAGES.length - 1 && (
              <KQTouchableOpacity
                style={styles.button}
                hitSlop={{ left: 20, right: 20, top: 30, bottom: 30 }}
                onPress={() => closeScreen(navigation)}
                accessibilityRole="button"
              >
                <Text style={styles.buttonText}>立即体验</Text>
              </KQTouchableOpacity>
            )}
          </View>
        ))}
      </Animated.ScrollView>
      <Indicator color="#e0e0e0" indicatorColor="#e4d397" items={PAGES} scrollX={scrollX} sliderWidth={dimensions.sw} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { width: dimensions.sw, height: dimensions.deviceHeight },
  button: {
    position: 'absolute',
    bottom: 76,
    alignSelf: 'center',
    width: dimensions.sw * 0.78,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23.5,
    borderWidth: dimensions.hair,
    borderColor: colors.gold,
  },
  buttonText: { color: '#BD9334', fontSize: 18, fontWeight: fontWeights.Bold },
})

export const STACK_CONFIG = { name: 'SplashGuide', component: SplashGuideScreen }
