/*
 * Draws a row of dots whose width and colour are computed directly from the scroll position, so
 * scrolling needs no React state.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'

type PageIndicatorProps = {
  items: readonly unknown[]
  /** How far the pages are scrolled. */
  scrollX: Animated.Value
  /**
   * Must equal the scroll distance from one page to the next.
   */
  sliderWidth: number
  color?: string
  indicatorColor?: string
  style?: StyleProp<ViewStyle>
}

/** A dot for each page; it grows and takes colour while its page comes in. */
export function PageIndicator({
  items,
  scrollX,
  sliderWidth,
  color = '#E5E5E5',
  indicatorColor = colors.primary,
  style,
}: PageIndicatorProps) {
  // With a sliderWidth of 300, the dot of page 1 is 4 wide at 0, 12 at 300 and 4 again at 600; at
  // 150 it is 8. Without the clamp its width would go on shrinking, to -4 at 900.
  const follow = <Output extends string | number>(page: number, rest: Output, current: Output) =>
    scrollX.interpolate({
      inputRange: [sliderWidth * (page - 1), sliderWidth * page, sliderWidth * (page + 1)],
      outputRange: [rest, current, rest] as string[] | number[],
      extrapolate: 'clamp',
    })
  return (
    <View style={[styles.dots, style]}>
      {items.map((_item, page) => (
        <Animated.View
          key={page}
          style={[styles.dot, { width: follow(page, 4, 12), backgroundColor: follow(page, color, indicatorColor) }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 6,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { height: 4, marginHorizontal: 2, borderRadius: 2 },
})
