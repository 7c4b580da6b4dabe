import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions, fontWeights } from '@/res'

type FriendTabsProps = {
  tabWidth: number
  renderPage: (index: number) => ReactNode
  onIndexChange?: (index: number) => void
}

/** Two tabs: customers known only by a typed-in name, and friends. Each page loads when it is first shown. */
export function FriendTabs({ tabWidth, renderPage, onIndexChange }: FriendTabsProps) {
  const [index, setIndex] = useState(0)
  const change = (next: number) => {
    setIndex(next)
    onIndexChange?.(next)
  }
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={change}
      initialLayout={{ width: dimensions.sw }}
      renderTabBar={() => (
        <View style={styles.bar}>
          <KQTabBar
            tabs={tabs}
            tabWidth={tabWidth}
            index={index}
            onTabChange={change}
            tintColor={colors.primaryBlue}
            style={{ width: 2 * tabWidth }}
          />
        </View>
      )}
      renderScene={({ route }) => <View style={styles.page}>{renderPage(Number(route.key))}</View>}
    />
  )
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', borderBottomWidth: dimensions.hair, borderBottomColor: colors.line },
  tab: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  page: { flex: 1, backgroundColor: colors.background },
})

const tabs = ['潜在好友', '名下好友'].map((text) => ({ text, textStyle: styles.tab }))
const routes = tabs.map((_, index) => ({ key: String(index) }))
