/*
 * Shows the groups as a strip of tabs that scrolls sideways, with an edit button fixed at its
 * right. The parent owns the selection: a tap only calls `onChoose`, and the strip moves when the
 * new `tabIndex` comes back. To move, it needs the widths and places that the layout events have
 * left in refs.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef } from 'react'
import { type LayoutRectangle, StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images, sheets } from '@/res'
import type { GroupTab } from './groupTabs'

type GroupTabBarProps = {
  tabs: GroupTab[]
  tabIndex: number
  onChoose: (index: number) => void
  onEdit: () => void
}

export function GroupTabBar({ tabs, tabIndex, onChoose, onEdit }: GroupTabBarProps) {
  const strip = useRef<ScrollView>(null)
  // The measurements are kept in refs because nothing drawn depends on them; as state, each layout
  // event would cause another render.
  const stripWidth = useRef(0)
  const places = useRef<LayoutRectangle[]>([])

  // Brings the selected tab to the middle of the strip. With a tab at x 300, 80 wide, in a strip
  // of 320, the offset is 300 + (80 - 320) / 2 = 180, which puts the tab's centre at 160. A tab at
  // x 50 would give -70, so the offset is held at 0. Without a measured place nothing scrolls.
  useEffect(() => {
    const place = places.current[tabIndex]
    if (place) strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - stripWidth.current) / 2) })
  }, [tabIndex])

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={strip}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
        onLayout={({ nativeEvent }) => {
          stripWidth.current = nativeEvent.layout.width
        }}
      >
        {tabs.map(({ title }, index) => (
          <KQTouchableOpacity
            key={index}
            role="tab"
            aria-selected={index === tabIndex}
            style={styles.tab}
            onPress={() => onChoose(index)}
            onLayout={({ nativeEvent }) => {
              // The place is relative to the strip's content, not to the screen, so it can be used
              // as a scroll offset directly.
              places.current[index] = nativeEvent.layout
            }}
          >
            <Text style={[styles.title, index === tabIndex && styles.selectedTitle]}>{title}</Text>
            {index === tabIndex && <View style={[sheets.tabIndicator, styles.indicator]} />}
          </KQTouchableOpacity>
        ))}
      </ScrollView>
      <KQTouchableOpacity accessibilityLabel="编辑分组" style={styles.edit} onPress={onEdit}>
        <LinearGradient
          colors={['#FFFFFF00', colors.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
        <Image source={images.icCustomerEdit} style={styles.editIcon} />
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * `fade` sits 24 points left of the edit button, over the end of the strip. It takes no touches,
 * so tabs under it can still be tapped.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 46, backgroundColor: colors.white },
  tabs: { paddingRight: dimensions.h },
  tab: { justifyContent: 'center', alignItems: 'center', paddingHorizontal: dimensions.h },
  title: { fontSize: 15, color: colors.content },
  selectedTitle: { color: colors.title, fontWeight: fontWeights.Semibold },
  indicator: { position: 'absolute', bottom: 4, width: 20, height: 3 },
  /** Tabs that go on under the button fade out before it. */
  fade: { position: 'absolute', top: 0, bottom: 0, left: -24, width: 24, pointerEvents: 'none' },
  edit: { justifyContent: 'center', paddingHorizontal: dimensions.h },
  editIcon: { width: 20, height: 20 },
})
