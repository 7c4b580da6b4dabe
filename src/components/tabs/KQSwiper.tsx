/*
 * Scrolls its children page by page and lets the dots follow the finger. The scroll view writes
 * its distance into one animated value, from which each `PageDot` works out its width and colour,
 * so scrolling causes no render. Halfway between pages 0 and 1 both their dots are 6 wide, between
 * 4 and 8.
 */
import { Children, type ReactNode, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { PageDot } from './PageDot'

type KQSwiperProps = {
  /** The width of one page. */
  width: number
  /** One child for each page. */
  children?: ReactNode
  showIndicator?: boolean
  style?: StyleProp<ViewStyle>
}

/** Pages side by side, with their dots below. */
export function KQSwiper({ width, children, showIndicator = true, style }: KQSwiperProps) {
  // Created once and kept in state, because a new value at a later render would start at 0 while
  // the pages are scrolled.
  const [offset] = useState(() => new Animated.Value(0))
  // The native driver is off because it can't animate a width. Pages and dots are mapped from the
  // same children, so their numbers agree.
  return (
    <View style={[{ width }, style]}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ width }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: false })}
      >
        {Children.map(children, (page) => (
          <View style={{ width }}>{page}</View>
        ))}
      </Animated.ScrollView>
      {showIndicator && (
        <View style={styles.dots}>
          {Children.map(children, (_page, index) => (
            <PageDot
              page={index}
              scrollX={offset}
              pageWidth={width}
              currentWidth={8}
              color="rgb(229, 229, 229)"
              currentColor="rgb(198, 155, 58)"
            />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 8 },
})
