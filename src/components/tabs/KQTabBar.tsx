/*
 * Draws equally wide tabs in a scrolling strip with an indicator that slides below the selected
 * one. The owner controls `index`: a press is only reported, and the indicator moves when the new
 * index comes back. An effect then animates the indicator and scrolls the strip, for which
 * `fixedTabsScroll` needs the scroll distance, the visible width and the previous index. These are
 * kept in a ref that scroll and layout events update.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  Animated,
  type ColorValue,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { ScrollView } from '@/components/basics'
import { colors, dimensions, fontWeights, sheets } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { KQTabBarItemView } from './KQTabBarItemView'
import { fixedTabsScroll } from './tabBarScroll'

/**
 * A tab's own `style` overrides the bar's `tabStyle`, but neither can change the width, which is
 * set last from `tabWidth`.
 */
export type KQTab<Extra = unknown> = {
  text?: string
  /** Drawn after the text. */
  element?: ReactElement
  /** Returned with a press. */
  extra?: Extra
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

type KQTabBarProps<Extra> = {
  tabs: KQTab<Extra>[]
  tabWidth: number
  index: number
  /** Called when another tab is pressed. The bar doesn't change until `index` does. */
  onTabChange?: (index: number, extra?: Extra) => void
  tintColor?: ColorValue
  /** Draws a thin line below the tabs. */
  bottomLine?: boolean
  /** Otherwise the indicator is a third of a tab wide. */
  indicatorWidthEqualTabWidth?: boolean
  bounces?: boolean
  style?: StyleProp<ViewStyle>
  scrollContainerStyle?: StyleProp<ViewStyle>
  tabStyle?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

/** Tabs of equal width that scroll sideways. `KQTabBarExtend` makes its tabs as wide as their texts. */
export function KQTabBar<Extra>({
  tabs,
  tabWidth,
  index,
  onTabChange,
  tintColor = colors.primary,
  bottomLine = false,
  indicatorWidthEqualTabWidth = false,
  bounces = false,
  style,
  scrollContainerStyle,
  tabStyle,
  indicatorStyle,
}: KQTabBarProps<Extra>) {
  // The lazy initial state keeps one animated value for the life of the bar. It starts below tab
  // 0.
  const [indicatorOffset] = useState(() => new Animated.Value(0))
  const scrollView = useRef<ScrollView>(null)
  // A ref, because scroll events come many times a second and nothing drawn depends on them. Until
  // the first layout the strip is taken to be as wide as the screen.
  const strip = useRef({ offset: 0, viewWidth: dimensions.sw, previousIndex: 0 })
  // The indicator's last target, which may be ahead of where the animation has got to.
  const indicatorPlace = useRef(0)

  // An effect event sees the current number of tabs without making the effect depend on it, so
  // adding a tab doesn't scroll the strip.
  const scrollToSelected = useEffectEvent(() => {
    // With 8 tabs of 100 in a view of 375, going from tab 2 to 3 at offset 0 gives 4.5 * 100 - 375
    // = 75, which shows half of tab 4. Going back to tab 1 then gives 50.
    const target = fixedTabsScroll({ ...strip.current, index, count: tabs.length, tabWidth })
    // Must follow the calculation, which needs the old index to tell the direction.
    strip.current.previousIndex = index
    if (target !== null) scrollView.current?.scrollTo({ x: target, animated: true })
  })
  useEffect(() => {
    const toValue = index * tabWidth
    if (toValue === indicatorPlace.current) return // most bars begin at their first tab, and nothing has to move
    // Stored before the animation starts, so another run with the same target returns early.
    indicatorPlace.current = toValue
    Animated.timing(indicatorOffset, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start()
    scrollToSelected()
  }, [index, tabWidth, indicatorOffset])

  // Shared by the content, the line and the indicator's row, so that they scroll as one and end
  // together.
  const width = tabs.length * tabWidth
  // For tabs of 90 the indicator is 30 wide, and the margins below centre it with 30 on each side.
  const indicatorWidth = indicatorWidthEqualTabWidth ? tabWidth : tabWidth / 3
  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        ref={scrollView}
        horizontal
        bounces={bounces}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          strip.current.offset = nativeEvent.contentOffset.x
        }}
        onLayout={({ nativeEvent }) => {
          strip.current.viewWidth = nativeEvent.layout.width
        }}
        contentContainerStyle={[scrollContainerStyle, { width }]}
      >
        <View role="tablist" style={styles.tabs}>
          {tabs.map((tab, position) => (
            <KQTabBarItemView
              key={position}
              {...tab}
              isSelected={position === index}
              style={[tabStyle, tab.style, { width: tabWidth }]}
              textStyle={[tab.textStyle, position === index && { fontWeight: fontWeights.Bold, color: tintColor }]}
              onPress={(extra) => {
                // A press on the selected tab is not reported, unlike in `KQTabBarExtend`.
                if (position !== index) onTabChange?.(position, extra)
              }}
            />
          ))}
        </View>
        {bottomLine && <View style={[styles.line, { width }]} />}
        <View style={[styles.indicatorRow, { width }]}>
          <Animated.View
            style={[
              sheets.tabIndicator,
              {
                width: indicatorWidth,
                marginHorizontal: (tabWidth - indicatorWidth) / 2,
                backgroundColor: tintColor,
                transform: [{ translateX: indicatorOffset }],
              },
              indicatorStyle,
            ]}
          />
        </View>
      </ScrollView>
    </View>
  )
}

/**
 * The indicator's row lies over the lower edge of the tabs and spans them all, so it lets touches
 * through.
 */
const styles = StyleSheet.create({
  bar: { width: dimensions.sw, height: 48, flexDirection: 'row', justifyContent: 'flex-start' },
  tabs: { flex: 1, flexDirection: 'row' },
  line: { position: 'absolute', bottom: 0, borderBottomWidth: dimensions.hair, borderBottomColor: colors.line },
  indicatorRow: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
})
