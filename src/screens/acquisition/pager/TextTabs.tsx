/*
 * Keeps a tab bar and a pager on the same tab. Both report to `setIndex` and both read `index`, so
 * tapping a tab and swiping a page have the same effect.
 */
import { type ReactNode, useState } from 'react'
import { TabView } from 'react-native-tab-view'
import { KQTabBarExtend } from '@/components/tabs/KQTabBarExtend'
import { dimensions } from '@/res'

type TextTabsProps<Tab> = { tabs: Tab[]; renderPage: (tab: Tab) => ReactNode }

/** Tabs with pages below them. A page is built when it is opened for the first time. */
export function TextTabs<Tab extends { key: string; text: string }>({ tabs, renderPage }: TextTabsProps<Tab>) {
  const [chosen, setIndex] = useState(0)
  // The list of tabs may get shorter after a choice: with 4 chosen and three tabs left, the index
  // is 2. Without tabs it is 0, and the pager is left out.
  const index = Math.min(chosen, Math.max(0, tabs.length - 1))
  return (
    <>
      <KQTabBarExtend
        tabs={tabs}
        selectTabIndex={index}
        onTabChange={setIndex}
        tabMarginRight={24}
        bottomLine={false}
        style={{ height: 40 }}
        btnStyle={{ height: 40 }}
        indicatorStyle={{ bottom: 2 }}
      />
      {tabs.length > 0 && (
        <TabView
          lazy
          navigationState={{ index, routes: tabs }}
          onIndexChange={setIndex}
          initialLayout={{ width: dimensions.sw }}
          renderTabBar={() => null}
          renderScene={({ route }) => renderPage(route)}
        />
      )}
    </>
  )
}
