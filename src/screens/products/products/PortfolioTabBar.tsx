/*
 * Ties a row of tabs to the scroll offset of the page below it. The page owns scrollY and the
 * panel positions; from these the bar derives the indicator's place, the strip's own offset and
 * the fading of each tab text. These follow shared values in reanimated's worklets, so scrolling
 * needs no React render. A press goes the other way: it reports the panel's position, the page
 * scrolls there, and the indicator follows from that scroll.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import { colors, dimensions, fontWeights, sheets } from '@/res'
import { fontFamily } from '@/res/fontFamily'

/**
 * Four tabs fill the width of the screen; further ones are reached by scrolling the strip.
 */
const TAB_WIDTH = dimensions.sw / 4
/** The indicator moves no further to the right. From here on the tabs scroll under it. */
const FURTHEST = 0.6 * dimensions.sw

type PortfolioTabBarProps = {
  tabs: string[]
  /** The top of each tab's panel in the page. */
  positions: number[]
  /**
   * Written by the page and only read here.
   */
  scrollY: SharedValue<number>
  onTabPress: (position: number) => void
}

/** Tabs for the panels of a page. The indicator follows while the page scrolls. */
export function PortfolioTabBar({ tabs, positions, scrollY, onTabPress }: PortfolioTabBarProps) {
  // An animated ref, since scrollTo is called from a worklet.
  const strip = useAnimatedRef<Animated.ScrollView>()
  // Must have as many entries as positions, because interpolate pairs them by index. With tabs 100
  // wide and panels at 0, 600 and 1000, an offset of 800 is halfway between the last two, so the
  // indicator stands at 150. Clamping holds it at the first or last tab when the page is pulled
  // past its ends.
  const lefts = tabs.map((_tab, index) => index * TAB_WIDTH)
  const indicatorLeft = useDerivedValue(() => interpolate(scrollY.value, positions, lefts, Extrapolation.CLAMP))
  const indicatorStyle = useAnimatedStyle(() => ({ transform: [{ translateX: indicatorLeft.value }] }))
  useAnimatedReaction(
    () => Math.max(0, indicatorLeft.value - FURTHEST),
    (left, previous) => {
      // Skips the first run, which has no previous value, and runs where the offset stays the
      // same. On a screen 400 wide FURTHEST is 240, so an indicator at 300 asks for an offset of
      // 60.
      if (previous !== null && left !== previous) scrollTo(strip, left, 0, false)
    },
  )
  return (
    <View style={styles.bar}>
      <Animated.ScrollView ref={strip} horizontal bounces={false} showsHorizontalScrollIndicator={false}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map((tab, index) => (
            <PortfolioTabItem
              key={tab}
              {...{ tab, index, positions, scrollY }}
              onPress={() => onTabPress(positions[index] ?? 0)}
            />
          ))}
          <Animated.View style={[sheets.tabIndicator, styles.indicator, indicatorStyle]} />
        </View>
      </Animated.ScrollView>
    </View>
  )
}

type PortfolioTabItemProps = Pick<PortfolioTabBarProps, 'positions' | 'scrollY'> & {
  tab: string
  index: number
  onPress: () => void
}

/** Two texts lie over each other. The coloured one fades in as the page scrolls to the tab's panel. */
function PortfolioTabItem({ tab, index, positions, scrollY, onPress }: PortfolioTabItemProps) {
  // One at this tab's place and zero elsewhere. Halfway between two panels both of their tabs are
  // at 0.5, and the plain text fades out by the same share.
  const nearness = positions.map((_position, each) => (each === index ? 1 : 0))
  const near = useDerivedValue(() => interpolate(scrollY.value, positions, nearness, Extrapolation.CLAMP))
  const plainStyle = useAnimatedStyle(() => ({ opacity: 1 - near.value }))
  const colouredStyle = useAnimatedStyle(() => ({ opacity: near.value }))
  return (
    <TouchableOpacity accessibilityRole="tab" activeOpacity={0.6} style={styles.tab} onPress={onPress}>
      <Animated.Text allowFontScaling={false} style={[styles.text, plainStyle]}>
        {tab}
      </Animated.Text>
      <Animated.Text aria-hidden allowFontScaling={false} style={[styles.text, styles.coloured, colouredStyle]}>
        {tab}
      </Animated.Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bar: { width: dimensions.sw, height: 42 },
  tabs: { flexDirection: 'row', height: 42 },
  tab: { width: TAB_WIDTH, height: 42, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily, fontSize: 14, lineHeight: 20, color: colors.title },
  coloured: { position: 'absolute', fontWeight: fontWeights.Bold, color: colors.primary },
  indicator: { position: 'absolute', bottom: 0, left: 10, width: TAB_WIDTH - 20 },
})
