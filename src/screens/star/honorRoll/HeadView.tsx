/*
 * Shows the picture and the logo at the top, moved and darkened by one shared scroll offset. Both
 * animated styles go through collapsed, so they start and finish together, and they follow the
 * offset without a React render.
 */
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Image } from '@/components/basics'
import { colors, dimensions, images } from '@/res'
import { COLLAPSE, collapsed, HEAD_HEIGHT } from './honorHead'

/** Scrolls away with the list and grows dark. */
export function HeadView({ scrollY }: { scrollY: SharedValue<number> }) {
  // The head stops after COLLAPSE, however far the list goes on, and stays put when the list is
  // pulled below zero.
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: -COLLAPSE * collapsed(scrollY) }] }))
  const darkening = useAnimatedStyle(() => ({ opacity: collapsed(scrollY) }))
  return (
    <Animated.View style={[styles.head, moving]}>
      <Image source={images.icHonorRollTopBg} style={styles.picture} />
      <Image source={images.icHonorRollLogo} style={styles.logo} />
      <Animated.View style={[styles.picture, styles.shade, darkening]} />
    </Animated.View>
  )
}

/**
 * On a screen 375 wide the logo is 309 by 113. The constant must precede the styles, which read it
 * at once.
 */
const LOGO_WIDTH = dimensions.sw - 66

const styles = StyleSheet.create({
  head: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: dimensions.sw,
    height: HEAD_HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.black,
  },
  picture: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: HEAD_HEIGHT },
  logo: { width: LOGO_WIDTH, height: (LOGO_WIDTH * 113) / 309 },
  shade: { backgroundColor: colors.black },
})
