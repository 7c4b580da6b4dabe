import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'
import { share } from './scrollShares'

type AnimatedTitleTextProps = {
  value: string
  scrollY: SharedValue<number>
  /** The scroll position at which the title begins to appear. */
  offset?: number
}

/** A title that fades in when the page's own title scrolls away. */
export function AnimatedTitleText({ value, scrollY, offset = 0 }: AnimatedTitleTextProps) {
  const fade = useAnimatedStyle(() => ({ opacity: share(scrollY.get() - offset, dimensions.topBarsHeight) }))
  return (
    <Animated.View style={fade}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {value}
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: fontWeights.Medium, textAlign: 'center', color: colors.white },
})
