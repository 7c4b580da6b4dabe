/*
 * Draws the strip of tabs over the seam between the dark head and the light page. It keeps no
 * selection of its own: a tap reports a position, and the parent hands it back as the index. Each
 * change of index, by tap or by swipe, then scrolls the strip towards the chosen tab.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { HonorCategoryItem } from '@/core/requests/honorRoll'
import { colors, dimensions, fontWeights, images } from '@/res'
import { collapsed, TABS_HEIGHT, TABS_OFFSET } from './honorHead'
import { getTabNameByCategory } from './honorLists'
import { FIRST_MARGIN, LAST_MARGIN, TAB_GAP, TAB_WIDTH, tabScroll } from './honorTabScroll'

/**
 * The index is a position in categories, and onTabChange reports one of the same kind, so both
 * sides must use the same array. The offset is only read here.
 */
type HonorTabBarProps = {
  scrollY: SharedValue<number>
  categories: HonorCategoryItem[]
  index: number
  onTabChange: (index: number) => void
}

/** One tab a list; lists with the advisor's name are marked. */
export function HonorTabBar({ scrollY, categories, index, onTabChange }: HonorTabBarProps) {
  const strip = useRef<ScrollView>(null)
  const { length } = categories
  // On a screen 375 wide with five tabs, index 2 has its middle at 398 and scrolls to 210.5. Index
  // 4 would want 522.5 but stops at 424, where the strip ends. The number of tabs is a dependency
  // because it moves that end.
  useEffect(() => {
    strip.current?.scrollTo({ x: tabScroll(index, length, dimensions.sw), animated: true })
  }, [index, length])
  // This is the fraction that darkens the head, so the strip lying over the picture turns black at
  // the same pace and no edge appears between them.
  const darkening = useAnimatedStyle(() => ({ opacity: collapsed(scrollY) }))
  return (
    <View role="tablist" style={styles.bar}>
      {/* The upper part lies over the head, and what scrolls below the tabs must not be seen through them. */}
      <Animated.View style={[styles.shade, darkening]} />
      <View style={styles.ground} />
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.tabs, length < 3 && styles.centred]}
      >
        {categories.map(({ categoryName, isShowMe }, position) => (
          <KQTouchableOpacity
            key={categoryName}
            role="tab"
            aria-selected={position === index}
            style={styles.tab}
            onPress={() => onTabChange(position)}
          >
            <Image
              source={position === index ? images.icHonorRollTabSelectBg : images.icHonorRollTabBg}
              style={styles.picture}
            />
            <Text style={styles.name}>{getTabNameByCategory(categoryName)}</Text>
            {isShowMe && <Image accessibilityLabel="有我" source={images.icHonorRollTabMe} style={styles.me} />}
          </KQTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Shade and ground meet at TABS_OFFSET: 28 of the 87 belong to the head, and the other 59 to the
 * page. Two tabs take 12 + 148 + 8 + 148 + 15 = 331 and fit a width of 375, whereas three need 487
 * and must scroll. Centring works because flexGrow stretches the content to the width of the
 * strip; without it there would be no room to share out.
 */
const styles = StyleSheet.create({
  bar: { width: dimensions.sw, height: TABS_HEIGHT },
  shade: { position: 'absolute', top: 0, right: 0, left: 0, height: TABS_OFFSET, backgroundColor: colors.black },
  ground: {
    position: 'absolute',
    top: TABS_OFFSET,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: colors.background,
  },
  tabs: { gap: TAB_GAP, paddingLeft: FIRST_MARGIN, paddingRight: LAST_MARGIN },
  centred: { flexGrow: 1, justifyContent: 'center' },
  tab: { width: TAB_WIDTH, height: TABS_HEIGHT, paddingBottom: 6, justifyContent: 'center', alignItems: 'center' },
  picture: { position: 'absolute', top: 0, left: 0, width: TAB_WIDTH, height: TABS_HEIGHT, borderRadius: 4 },
  name: {
    fontSize: 16,
    lineHeight: 21,
    fontWeight: fontWeights.Semibold,
    color: '#1F2F44',
    textAlign: 'center',
  },
  me: { position: 'absolute', top: -0.7, left: -0.8, width: 42.7, height: 16.7 },
})
