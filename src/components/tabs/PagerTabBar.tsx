import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view'
import { colors, sheets } from '@/res'

/** The tab bar of a `TabView`, with the look that all of them share. */
export function PagerTabBar<Page extends Route>({ style, indicatorStyle, ...props }: TabBarProps<Page>) {
  return (
    <TabBar
      activeColor={colors.primary}
      inactiveColor={colors.title}
      pressColor={colors.transparent}
      {...props}
      style={[sheets.tabBar, style]}
      indicatorStyle={[sheets.tabIndicator, indicatorStyle]}
    />
  )
}
