/*
 * Draws tabs of different widths, measures them and places an indicator of the same width below
 * the selected one. Each tab reports its width on layout, and nothing moves until the widths are
 * complete. From then on a change of the selection or of the measured positions runs
 * `moveToSelected`, which animates the indicator and scrolls the tab into view. The selection is a
 * local copy: a press changes it at once, and a new `selectTabIndex` replaces it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider, type DividerProps } from '@/components/Divider'
import { colors, dimensions, fontWeights, sheets } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { measuredTabsScroll, tabLeft } from './tabBarScroll'

type TextTab = { text: string; textStyle?: StyleProp<TextStyle> }

/**
 * While a tab is selected, `onSelectTextStyle` takes the place of its own `textStyle`; the two are
 * not merged.
 */
type KQTabBarExtendProps<Tab extends TextTab> = {
  tabs?: Tab[]
  selectTabIndex?: number
  /** Called at every press, even on the selected tab. */
  onTabChange?: (index: number, tab: Tab) => void
  /** The width of the indicator until the tabs have been measured. */
  indicatorWidth?: number
  /** The gap between two tabs. */
  tabMarginRight?: number
  bottomLine?: boolean
  dividerProps?: DividerProps
  style?: StyleProp<ViewStyle>
  scrollContainerStyle?: StyleProp<ViewStyle>
  btnStyle?: StyleProp<ViewStyle>
  onSelectTextStyle?: StyleProp<TextStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

/** Tabs as wide as their texts. The indicator moves at the press itself, without waiting for the owner. */
export function KQTabBarExtend<Tab extends TextTab>({
  tabs = [],
  selectTabIndex = 0,
  onTabChange,
  indicatorWidth = 64,
  tabMarginRight = 0,
  bottomLine = true,
  dividerProps,
  style,
  scrollContainerStyle,
  btnStyle,
  onSelectTextStyle = styles.selectedText,
  indicatorStyle,
}: KQTabBarExtendProps<Tab>) {
  const [selected, setSelected] = useState(selectTabIndex)
  // Widths by tab index. Entries of tabs that no longer exist may remain, but `measured` reads
  // only those of the current tabs.
  const [widths, setWidths] = useState<Record<number, number>>({})
  const [indicatorLeft] = useState(() => new Animated.Value(0))
  const scrollView = useRef<ScrollView>(null)
  // The tab of the last move, undefined until the first one. It is a ref because changing it needs
  // no render.
  const previous = useRef<number>(undefined)

  // A `tabMarginRight` of 0 or less, and so the default too, means the standard gap and not tabs
  // without a gap.
  const gap = tabMarginRight > 0 ? tabMarginRight : dimensions.h
  // 0 stands for a tab without a layout yet. If two of three tabs have reported, the list might be
  // [40, 0, 56], and the bar goes on waiting.
  const measured = tabs.map((_tab, index) => widths[index] ?? 0)
  const isMeasured = !measured.includes(0)
  const left = tabLeft(measured, gap, selected)

  // Runs only when the prop changes. If the owner doesn't take over a pressed index, the pressed
  // tab stays selected here.
  useEffect(() => setSelected(selectTabIndex), [selectTabIndex])

  // An effect event, so it reads the latest widths and gap while the effect's list alone decides
  // when it runs.
  const moveToSelected = useEffectEvent(() => {
    const isOpening = previous.current === undefined
    const previousIndex = previous.current ?? 0
    // Set before the early return below. Otherwise the next press would still count as the opening
    // and move without an animation.
    previous.current = selected
    if (isOpening && selected === 0) return // the indicator is there already
    // The first selected tab is marked at once, without an animation.
    const duration = isOpening ? 0 : 200
    // A duration of 0 goes through the same call, so the first placement and later moves end in
    // the same state.
    Animated.timing(indicatorLeft, {
      toValue: left,
      duration,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start()

    const viewWidth = dimensions.sw - dimensions.h
    // The result is a distance, 'end' for the end of the strip, or null to leave the strip where
    // it is.
    const target = measuredTabsScroll({ index: selected, previousIndex, widths: measured, gap, viewWidth })
    if (target === 'end') scrollView.current?.scrollToEnd()
    else if (target !== null) scrollView.current?.scrollTo({ x: target })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab whose text has changed moves those after it
  useEffect(() => {
    // Positions worked out from missing widths would be too far left. `isMeasured` is in the list
    // so that the first move happens once the last width arrives.
    if (isMeasured) moveToSelected()
  }, [selected, left, isMeasured])

  // Has to stay below the hooks, which must run in the same order even while there are no tabs.
  if (tabs.length === 0) return null
  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        ref={scrollView}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scrollView}
        contentContainerStyle={[styles.content, scrollContainerStyle]}
      >
        <View>
          <View role="tablist" style={[styles.tabs, { gap }]}>
            {tabs.map((tab, index) => (
              <TouchableOpacity
                key={index}
                role="tab"
                aria-selected={index === selected}
                activeOpacity={0.8}
                style={[styles.tab, btnStyle]}
                onPress={() => {
                  // Marks the tab before the owner is told, so the indicator doesn't depend on the
                  // owner's answer.
                  setSelected(index)
                  onTabChange?.(index, tab)
                }}
                onLayout={({ nativeEvent: { layout } }) => setWidths((all) => ({ ...all, [index]: layout.width }))}
              >
                <Text style={[styles.text, index === selected ? onSelectTextStyle : tab.textStyle]}>{tab.text}</Text>
              </TouchableOpacity>
            ))}
          </View>
          <Animated.View
            style={[
              sheets.tabIndicator,
              { width: widths[selected] || indicatorWidth, transform: [{ translateX: indicatorLeft }] },
              indicatorStyle,
            ]}
          />
        </View>
      </ScrollView>
      {bottomLine && <Divider {...dividerProps} />}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { width: dimensions.sw, height: 50, backgroundColor: colors.white },
  scrollView: { width: dimensions.sw },
  content: { alignItems: 'center', paddingHorizontal: dimensions.h },
  tabs: { flexDirection: 'row' },
  tab: { height: 46, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 16, color: colors.title },
  selectedText: { fontSize: 16, color: colors.primary, fontWeight: fontWeights.Bold },
})
