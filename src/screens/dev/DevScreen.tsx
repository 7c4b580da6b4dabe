/*
 * Puts the developer tools into one screen with swipeable tabs. ROUTES drives the whole of it: the
 * tab bar reads the titles, and renderScene takes the page component straight from the route. The
 * index state connects swipes and presses to the tab view.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import { dimensions, stylez } from '@/res'
import { DevComponentsRoute } from './DevComponentsTab'
import { DevShortcutsRoute } from './DevShortcutsTab'
import { DevTemplateRoute } from './DevTemplateTab'
import { DevGestureHandlerRoute } from './gesture/DevGestureHandlerTab'
import { DevSvgExamplesRoute } from './svg/DevSvgExamplesTab'

/**
 * A new tab needs just an entry here, with a key that no other entry uses and a page that accepts
 * a style.
 */
const ROUTES = [
  { key: 'Shortcuts', title: '快捷方式', Page: DevShortcutsRoute },
  { key: 'Components', title: '组件示例', Page: DevComponentsRoute },
  { key: 'SvgExamples', title: 'SVG', Page: DevSvgExamplesRoute },
  { key: 'GestureHandler', title: '手势处理', Page: DevGestureHandlerRoute },
  { key: 'Template', title: '模板', Page: DevTemplateRoute },
]

/** Tools for the app's developers. No button in the app opens this screen. */
function DevScreen() {
  const [index, setIndex] = useState(0)
  return (
    <Scaffold titleBar={{ title: '开发者页面' }}>
      <TabView
        lazy
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route: { Page } }) => <Page style={stylez.flex1} />}
        renderTabBar={(props) => (
          <PagerTabBar {...props} scrollEnabled tabStyle={styles.tab} indicatorStyle={styles.indicator} />
        )}
      />
    </Scaffold>
  )
}

/**
 * Five tabs of two ninths take 10/9 of the screen, which is why the bar has to scroll. On a screen
 * 360 wide a tab is 80, the row 400 and the indicator about 27, centred by its automatic margins.
 */
const TAB_WIDTH = (dimensions.sw * 2) / 9

const styles = StyleSheet.create({
  tab: { width: TAB_WIDTH, paddingHorizontal: 0 },
  indicator: { width: TAB_WIDTH / 3, marginHorizontal: 'auto' },
  label: { fontSize: 16, textAlign: 'center' },
})

export const STACK_CONFIG = { name: 'Dev', component: DevScreen }
