import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view'
import { colors, fontWeights, sheets } from '@/res'

/** The tab bar of a `TabView`, with the look that all of them share. */
export function PagerTabBar<Page extends Route>({ style, indicatorStyle, options, ...props }: TabBarProps<Page>) {
  const { index, routes } = props.navigationState
  const weighted = routes.map(({ key }, position) => {
    const fontWeight = position === index ? fontWeights.Bold : fontWeights.Regular
    return [key, { ...options?.[key], labelStyle: [options?.[key]?.labelStyle, { fontWeight }] }]
  })
  return (
    <TabBar
      activeColor={colors.primary}
      inactiveColor={colors.title}
      pressColor={colors.transparent}
      {...props}
      options={Object.fromEntries(weighted)}
      style={[sheets.tabBar, style]}
      indicatorStyle={[sheets.tabIndicator, indicatorStyle]}
    />
  )
}
