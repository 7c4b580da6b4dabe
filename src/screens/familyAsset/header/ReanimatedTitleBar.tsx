import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { TitleBar } from '@/components/TitleBar'
import { colors, dimensions } from '@/res'
import { AnimatedTitleText } from './AnimatedTitleText'
import { share } from './scrollShares'

type ReanimatedTitleBarProps = {
  title: string
  scrollY: SharedValue<number>
  /** The colour of the bar once the page has scrolled. */
  overBackgroundColor?: string
}

/**
 * A title bar over a picture. At first it is transparent with a white back button; its colour and title fade in as the
 * picture scrolls away.
 */
export function ReanimatedTitleBar({ title, scrollY, overBackgroundColor }: ReanimatedTitleBarProps) {
  const fade = useAnimatedStyle(() => ({ opacity: share(scrollY.get(), dimensions.topBarsHeight) }))
  return (
    <View>
      {overBackgroundColor && <Animated.View style={[styles.ground, { backgroundColor: overBackgroundColor }, fade]} />}
      <TitleBar
        style={styles.bar}
        backIconColor={colors.white}
        titleElement={<AnimatedTitleText value={title} scrollY={scrollY} offset={dimensions.titleBarHeight} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  bar: { backgroundColor: colors.transparent },
})
