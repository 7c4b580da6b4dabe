import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view'
import { colors, sheets } from '@/res'

/** The bar over a `TabView`'s pages, as it looks all over the app. */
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
