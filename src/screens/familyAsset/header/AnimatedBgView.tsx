import { type ImageSourcePropType, StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { dimensions } from '@/res'
import { share } from './scrollShares'

type AnimatedBgViewProps = {
  source: ImageSourcePropType
  /** The picture's height at the width of the screen. */
  height: number
  scrollY: SharedValue<number>
  /**
   * A page pulled down by its whole height enlarges the picture by the height of the screen and this many of its own.
   */
  growth: number
}

/**
 * A picture behind the top of a page. It scrolls away until only its lower edge is left behind the title bar, and grows
 * when the page is pulled down.
 */
export function AnimatedBgView({ source, height, scrollY, growth }: AnimatedBgViewProps) {
  const movement = useAnimatedStyle(() => {
    const way = height - dimensions.topBarsHeight
    const pulled = share(-scrollY.get(), dimensions.sh)
    return {
      transform: [
        { translateY: -way * share(scrollY.get(), way) },
        { scale: 1 + pulled * (dimensions.sh / height + growth - 1) },
      ],
    }
  })
  return <Animated.Image source={source} fadeDuration={0} style={[styles.picture, { height }, movement]} />
}

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0, width: dimensions.sw } })
