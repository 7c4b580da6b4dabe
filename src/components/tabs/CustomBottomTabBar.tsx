/*
 * Draws the bottom tabs from the navigator's state and turns presses into navigation events. A
 * press is tracked first, then announced as `tabPress`, and only then may it change the route. The
 * bar keeps no state: the focused tab follows `state.index`, and the labels and icons come from
 * each route's descriptor.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { Fragment } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { trackNavTrack } from '@/platform/trackers'
import { colors, dimensions } from '@/res'

type CustomBottomTabBarProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> & {
  style?: StyleProp<ViewStyle>
}

/**
 * Matched to the routes by position, not by name, so this order must be that of the navigator's
 * routes. A route beyond the fourth is tracked with an empty title.
 */
const ANALYTICS_TITLES = ['首页', '好友', '产品', '我的']

/** The four tabs, with a gap in the middle for the button of the pull-up panel. */
export function CustomBottomTabBar({ state, descriptors, navigation, style }: CustomBottomTabBarProps) {
  // Presses on the focused tab are tracked and emitted too, so that listeners can react to them.
  // They just don't navigate.
  const press = (index: number) => {
    const route = state.routes[index]!
    trackNavTrack({ nav_name: '底部导航栏', nav_title: ANALYTICS_TITLES[index] ?? '' })
    // A listener can prevent the change, so the event has to be emitted before `navigate` is
    // called.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (state.index !== index && !event.defaultPrevented) navigation.navigate(route.name)
  }
  return (
    <View accessibilityRole="tablist" style={[styles.bar, style]}>
      <View style={styles.line} />
      {state.routes.map((route, index) => {
        const { tabBarLabel, title, tabBarIcon } = descriptors[route.key]!.options
        const focused = state.index === index
        // `tabBarLabel` may also be a function that draws the label. That form is passed over
        // here, as is an empty string, and the title or the route's name is used.
        const label = (typeof tabBarLabel === 'string' && tabBarLabel) || title || route.name
        return (
          <Fragment key={route.key}>
            {index === 2 && <View style={styles.slot} />}
            <Pressable
              accessibilityRole="tab"
              aria-selected={focused}
              style={styles.slot}
              onPress={() => press(index)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            >
              {tabBarIcon?.({ focused, color: colors.primary, size: 30 })}
              <Text style={[styles.label, focused && styles.labelFocused]}>{label}</Text>
            </Pressable>
          </Fragment>
        )
      })}
    </View>
  )
}

/**
 * Four tabs and the gap share the width equally, so with four routes the gap covers the third
 * fifth of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    width: dimensions.sw,
    height: dimensions.bottomTabBarHeight + dimensions.insetsBottom,
    paddingBottom: dimensions.insetsBottom,
    backgroundColor: colors.white,
  },
  line: { position: 'absolute', top: 0, right: 0, left: 0, height: dimensions.hair, backgroundColor: colors.line },
  slot: {
    flex: 1,
    height: dimensions.bottomTabBarHeight,
    justifyContent: 'center',
    alignItems: 'center',
    paddingTop: 3,
  },
  label: { marginTop: 4, fontSize: 12, lineHeight: 13, color: '#999999' },
  labelFocused: { color: '#313345' },
})
