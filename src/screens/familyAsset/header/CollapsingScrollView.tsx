/*
 * Wraps a page's content in a scroll view and writes its position into the shared value of the
 * caller, which other views can animate from.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated'
import { dimensions } from '@/res'

type CollapsingScrollViewProps = { scrollY: SharedValue<number>; children: ReactNode }

/** A page that begins at the lower edge of the title bar and is cut off there. */
export function CollapsingScrollView({ scrollY, children }: CollapsingScrollViewProps) {
  // The handler runs on the UI thread, so views that read the position follow without a render.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))
  return (
    <Animated.ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      contentInsetAdjustmentBehavior="never"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {children}
    </Animated.ScrollView>
  )
}

/**
 * A margin moves the scroll view itself, so content is cut off at the bar; padding would let it
 * pass behind. The growing content lets a short page fill the height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, marginTop: dimensions.topBarsHeight },
  content: { flexGrow: 1 },
})
