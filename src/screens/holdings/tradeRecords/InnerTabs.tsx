/*
 * Renders a bar of tabs over swipeable pages, one for each key of `titles`. The index in local
 * state ties the two together: a tap on the bar and a swipe go through the same setter. The caller
 * draws the content of a page, unless the friend has no account, when an empty view takes its
 * place.
 */
import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions } from '@/res'

type InnerTabsProps<Key extends string> = {
  titles: Record<Key, string>
  /** 1 for a friend without an account in the app, who has no such records. Nothing is requested then. */
  onlyOffline?: number
  /**
   * Called from within the scene, which `lazy` holds back until its tab is first opened, so a
   * page's requests wait until then.
   */
  renderPage: (key: Key) => ReactElement
}

/** Tabs within a tab, without an indicator. */
export function InnerTabs<Key extends string>({ titles, onlyOffline, renderPage }: InnerTabsProps<Key>) {
  const [index, setIndex] = useState(0)
  // The tabs follow the order in which the keys are written, except that integer-like keys such as
  // '10' would come first.
  const routes = (Object.keys(titles) as Key[]).map((key) => ({ key }))
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      initialLayout={{ width: dimensions.sw }}
      renderTabBar={() => (
        <KQTabBar
          tabs={routes.map(({ key }) => ({ text: titles[key], textStyle: styles.title }))}
          tabWidth={70 + 2 * MARGIN}
          index={index}
          onTabChange={setIndex}
          style={styles.bar}
          indicatorStyle={styles.noIndicator}
        />
      )}
      renderScene={({ route: { key } }) => (
        <View style={styles.page}>
          <Divider size="middle" />
          {onlyOffline === 1 ? <StatefulContainer type="empty" /> : renderPage(key)}
        </View>
      )}
    />
  )
}

/** Centres four tabs. Fewer tabs begin at the same place. */
const MARGIN = (dimensions.sw - 280) / 10

/**
 * On a screen 380 wide MARGIN is 10: four tabs of 90 take 360, and the padding of 10 on the left
 * leaves 10 on the right.
 */
const styles = StyleSheet.create({
  bar: { height: 40, paddingLeft: MARGIN, backgroundColor: colors.white },
  title: { fontSize: 14, color: colors.content },
  noIndicator: { height: 0 },
  page: { flex: 1, backgroundColor: colors.white },
})
