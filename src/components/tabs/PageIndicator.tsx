/*
 * Lays one `PageDot` for each item over the bottom of its parent. The dots follow `scrollX` by
 * themselves, so scrolling needs no render here.
 */
import { type Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'
import { PageDot } from './PageDot'

/**
 * Only the number of `items` matters. `sliderWidth` must be the distance from one page to the
 * next: at 300, a scroll of 300 makes dot 1 12 wide and leaves the others at 4.
 */
type PageIndicatorProps = {
  items: readonly unknown[]
  /** The distance that the pages are scrolled. */
  scrollX: Animated.Value
  sliderWidth: number
  color?: string
  indicatorColor?: string
  style?: StyleProp<ViewStyle>
}

/** The dots at the lower edge of a carousel. */
export function PageIndicator({
  items,
  scrollX,
  sliderWidth,
  color = '#E5E5E5',
  indicatorColor = colors.primary,
  style,
}: PageIndicatorProps) {
  return (
    <View style={[styles.dots, style]}>
      {items.map((_item, page) => (
        <PageDot
          key={page}
          page={page}
          scrollX={scrollX}
          pageWidth={sliderWidth}
          currentWidth={12}
          color={color}
          currentColor={indicatorColor}
        />
      ))}
    </View>
  )
}

/**
 * The row spans the full width, so it lets touches through to what lies beneath.
 */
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
})
