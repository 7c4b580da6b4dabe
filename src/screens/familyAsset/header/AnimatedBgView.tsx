import { type ImageSourcePropType, StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { dimensions } from '@/res'
import { share } from './scrollShares'

type AnimatedBgViewProps = {
  source: ImageSourcePropType
  /** As high as the picture is when it fills the screen's width. */
  height: number
  scrollY: SharedValue<number>
  /** How many times its height it grows beyond the screen when the page is pulled down. */
  growth: number
}

/** A picture that leaves with the page until only its foot stands behind the title bar, and grows as the page is pulled. */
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
