/*
 * Shows one page out of `count` and lets the reader turn to its neighbours. The current index
 * belongs to the parent: a swipe and an arrow both do no more than call `onIndexChange`, and the
 * page changes once the parent passes the new index back. An arrow is left out where there is no
 * page on its side, so the index asked for stays between 0 and `count - 1`.
 */
import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

/** The number of pages that are built on each side of the current one. */
const REACH = 3

type ArrowPagerProps = {
  count: number
  index: number
  onIndexChange: (index: number) => void
  renderPage: (index: number) => ReactNode
}

/** Pages that are turned by swiping or with arrows. Only those near the current one are built. */
export function ArrowPager({ count, index, onIndexChange, renderPage }: ArrowPagerProps) {
  // The key carries the position as text, and `renderScene` turns it back into a number.
  const routes = Array.from({ length: count }, (_page, position) => ({ key: String(position) }))
  return (
    <View style={styles.fill}>
      <TabView
        lazy
        lazyPreloadDistance={REACH}
        navigationState={{ index, routes }}
        onIndexChange={onIndexChange}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => null}
        renderScene={({ route }) => {
          // `lazy` by itself keeps a page once it has been built. This test takes it down again
          // when it is more than REACH away: at index 5 the pages 2 to 8 have content, and page 1
          // gives `false`, which React draws as nothing.
          const position = Number(route.key)
          return Math.abs(position - index) <= REACH && renderPage(position)
        }}
      />
      {index > 0 && (
        <Arrow name="上一张" icon={images.icArrowLeft} style={styles.left} onPress={() => onIndexChange(index - 1)} />
      )}
      {index < count - 1 && (
        <Arrow name="下一张" icon={images.icArrowRight} style={styles.right} onPress={() => onIndexChange(index + 1)} />
      )}
    </View>
  )
}

type ArrowProps = { name: string; icon: ImageSourcePropType; style: object; onPress: () => void }

function Arrow({ name, icon, style, onPress }: ArrowProps) {
  return (
    <KQTouchableOpacity
      wait={250}
      activeOpacity={0.6}
      aria-label={name}
      style={[styles.arrow, style]}
      onPress={onPress}
    >
      <Image source={icon} tintColor={colors.white} style={styles.icon} />
    </KQTouchableOpacity>
  )
}

/**
 * The arrow's top edge is at 50%, so a margin of minus half this size, -24, centres it; the same
 * half makes it round.
 */
const SIZE = 48

const styles = StyleSheet.create({
  fill: { flex: 1 },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  left: { left: 8 },
  right: { right: 8 },
  icon: { width: 24, height: 24 },
})
