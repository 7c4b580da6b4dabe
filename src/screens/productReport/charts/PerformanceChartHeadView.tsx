import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights } from '@/res'
import { fontFamily } from '@/res/fontFamily'

type PerformanceChartHeadViewProps = { tabs: string[]; selected: number; onTabChange: (index: number) => void }

export function PerformanceChartHeadView({ tabs, selected, onTabChange }: PerformanceChartHeadViewProps) {
  const offset = useSharedValue(selected * TAB_WIDTH)
  const pillStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }))
  useEffect(() => {
    offset.set(withTiming(selected * TAB_WIDTH, { duration: 300, easing: Easing.inOut(Easing.ease) }))
  }, [selected, offset])
  return (
    <View style={styles.row}>
      <Text style={styles.title}>折标规模</Text>
      <View role="tablist" style={styles.track}>
        <Animated.View style={[styles.pill, pillStyle]} />
        {tabs.map((text, index) => (
          <KQTouchableOpacity
            key={text}
            role="tab"
            aria-label={text}
            aria-selected={index === selected}
            hitSlop={{ top: 12, bottom: 12 }}
            style={styles.tab}
            onPress={() => onTabChange(index)}
          >
            <TabText text={text} place={index * TAB_WIDTH} offset={offset} />
          </KQTouchableOpacity>
        ))}
      </View>
    </View>
  )
}

/** The text is white while the moving pill is behind it. */
function TabText({ text, place, offset }: { text: string; place: number; offset: SharedValue<number> }) {
  const textStyle = useAnimatedStyle(() => ({
    color: interpolateColor(
      offset.get(),
      [place - TAB_WIDTH, place, place + TAB_WIDTH],
      [colors.title, colors.white, colors.title],
    ),
  }))
  return (
    <Animated.Text allowFontScaling={false} style={[styles.tabText, textStyle]}>
      {text}
    </Animated.Text>
  )
}

const TAB_WIDTH = 35

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: 25 },
  title: { flex: 1, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  track: { flexDirection: 'row', height: 24, borderRadius: 12, backgroundColor: '#F2F2F2' },
  pill: { position: 'absolute', width: TAB_WIDTH, height: 24, borderRadius: 12, backgroundColor: colors.gold },
  tab: { width: TAB_WIDTH, height: 24, alignItems: 'center', justifyContent: 'center' },
  tabText: { fontFamily, fontSize: 13 },
})
