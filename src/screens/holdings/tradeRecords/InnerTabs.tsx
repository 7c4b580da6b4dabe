import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions } from '@/res'

type InnerTabsProps<Key extends string> = {
  titles: Record<Key, string>
  /** A friend without an account in the app has none of this, and nobody is asked. */
  onlyOffline?: number
  renderPage: (key: Key) => ReactElement
}

/** Tabs within a tab, as plain words. */
export function InnerTabs<Key extends string>({ titles, onlyOffline, renderPage }: InnerTabsProps<Key>) {
  const [index, setIndex] = useState(0)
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

/** Four tabs stand in the middle of the screen, fewer begin where they do. */
const MARGIN = (dimensions.sw - 280) / 10

const styles = StyleSheet.create({
  bar: { height: 40, paddingLeft: MARGIN, backgroundColor: colors.white },
  title: { fontSize: 14, color: colors.content },
  noIndicator: { height: 0 },
  page: { flex: 1, backgroundColor: colors.white },
})
