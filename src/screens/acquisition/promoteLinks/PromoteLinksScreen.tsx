/*
 * Puts the promotion links and the message settings side by side as two tabs that can be swiped.
 * The place of the tab in view is the only state, and the title bar follows it. As the tabs are
 * lazy, a tab's queries don't start before it is first shown.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions } from '@/res'
import { MessageSettingRoute } from './MessageSettingTab'
import { PromoteLinksRoute } from './PromoteLinksTab'
import { PROMOTE_LINKS, type PromoteLinksParams } from './promoteLinksRoute'

/**
 * The order counts, as the starting tab is chosen by its place. `renderScene` looks for the key
 * 'first' and shows the settings for any other, so a third tab needs a case there and another
 * `TAB_WIDTH`.
 */
const TABS = [
  { key: 'first', title: '推广链接' },
  { key: 'second', title: '消息设置' },
]

/** Invitations to share with new friends, and the settings for messages about them. */
function PromoteLinksScreen({ navigation, route: { params } }: ScreenProps<PromoteLinksParams | undefined>) {
  // Only the type 'link' opens the links. Any other type, or no params at all, starts with the
  // settings.
  const [index, setIndex] = useState(params?.type === 'link' ? 0 : 1)
  return (
    <Scaffold titleBar={{ title: TABS[index]?.title }} safeAreaStyle={styles.ground}>
      <TabView
        lazy
        navigationState={{ index, routes: TABS }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route }) =>
          route.key === 'first' ? <PromoteLinksRoute navigation={navigation} /> : <MessageSettingRoute />
        }
        renderTabBar={(props) => <PagerTabBar {...props} indicatorStyle={styles.indicator} />}
      />
    </Scaffold>
  )
}

/**
 * Half the screen, for two tabs. The indicator takes the middle third: on a screen of 375 a tab
 * has 187.5, split into 62.5 of margin, 62.5 of line and 62.5 of margin.
 */
const TAB_WIDTH = dimensions.sw / 2

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  label: { fontSize: 16, textAlign: 'center' },
  indicator: { width: TAB_WIDTH / 3, marginHorizontal: TAB_WIDTH / 3 },
})

export const STACK_CONFIG = { name: PROMOTE_LINKS, component: PromoteLinksScreen }
