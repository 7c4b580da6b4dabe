/*
 * Lists public funds in swipeable tabs, below a bar with a back button and a field that opens the
 * search screen. AllFundScreen holds the two pieces of state, the tab in front and the chosen
 * period, and hands the period with its setter to every scene, so a choice made in one tab applies
 * in the others. The tab titles share the width of the screen or scroll if there isn't room, which
 * the constants below work out once when the module loads.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Image, Text } from '@/components/basics'
import { PageInFront } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { TitleBarButton } from '@/components/TitleBarButton'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import { closeScreen, type Navigation, type ScreenProps } from '@/core/navigation'
import type { FundListItem } from '@/core/requests/productLists'
import { colors, dimensions, images } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { pushToFundSearchScreen } from '../fundSearch/fundSearchRoute'
import { ALL_FUND, type AllFundRouteParams } from './allFundRoute'
import { HotFundsScene, OthersFundsScene } from './FundScenes'
import { FUND_TABS, LAST_THREE_MONTHS } from './fundTabs'

/** Every public fund, by type and by what it has earned over a period. */
function AllFundScreen({ navigation, route }: ScreenProps<AllFundRouteParams | undefined>) {
  // Number() accepts a targetIndex given as text, too; without one the first tab opens. The index
  // has to be a position in FUND_TABS.
  const [index, setIndex] = useState(Number(route.params?.targetIndex ?? 0))
  const [orderType, setOrderType] = useState<number>(LAST_THREE_MONTHS)
  const openFund = ({ fundName, fundCode }: FundListItem) =>
    pushToSingleFundDetailScreen(navigation, { fundName, fundCode })
  return (
    <Scaffold titleBarElement={<SearchField navigation={navigation} />}>
      <TabView
        lazy
        navigationState={{ index, routes: FUND_TABS }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route: tab }) => {
          // Both scenes are components from module level, so a new period updates a mounted scene
          // instead of mounting it anew.
          const Scene = tab.key === 'hot-sale' ? HotFundsScene : OthersFundsScene
          return (
            <PageInFront value={tab === FUND_TABS[index]}>
              <Scene tab={tab} orderType={orderType} onOrderTypeChange={setOrderType} onItemPress={openFund} />
            </PageInFront>
          )
        }}
        renderTabBar={(props) => (
          <PagerTabBar
            {...props}
            scrollEnabled
            style={styles.tabBar}
            contentContainerStyle={styles.tabs}
            tabStyle={styles.tab}
            indicatorStyle={styles.indicator}
          />
        )}
      />
    </Scaffold>
  )
}

/**
 * The field only looks like an input: a press on it opens the search screen.
 */
function SearchField({ navigation }: { navigation: Navigation }) {
  return (
    <View style={styles.bar}>
      <TitleBarButton icon={images.icBack} accessibilityLabel="返回" onPress={() => closeScreen(navigation)} />
      <KQTouchableOpacity
        activeOpacity={0.6}
        accessibilityLabel="搜索基金名称/代码"
        style={styles.field}
        onPress={() => pushToFundSearchScreen(navigation)}
      >
        <Image source={images.icSearch} style={styles.searchIcon} />
        <Text style={styles.hint}>搜索基金名称/代码</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const TITLE_WIDTH = 56
const INDICATOR_WIDTH = 28
/**
 * Each tab gets an equal share, but at least 60; smaller shares make the row wider than the
 * screen, so it scrolls. With 8 tabs and 360 to share, 45 would become 60 and the row 480 wide.
 */
const roomForOne = (dimensions.sw - dimensions.h) / FUND_TABS.length
const isNarrow = roomForOne < 60
const tabWidth = isNarrow ? 60 : roomForOne

/**
 * With a tabWidth of 70, a title 56 wide has 7 blank on each side, so the row's padding is
 * dimensions.h less 7; the indicator gets margins of 21, as 21 + 28 + 21 = 70.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: dimensions.statusBarHeight,
    paddingRight: dimensions.h,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: colors.background,
  },
  searchIcon: { width: 14, height: 14, marginRight: 8, tintColor: colors.content },
  hint: { fontSize: 13, color: colors.subtitle },

  tabBar: { height: 44 },
  // The first title stands as far from the edge as the rows below it.
  tabs: { paddingLeft: isNarrow ? 0 : dimensions.h - (tabWidth - TITLE_WIDTH) / 2 },
  tab: { width: tabWidth, minHeight: 43, padding: 0 },
  label: { margin: 0, fontSize: 14 },
  indicator: { width: INDICATOR_WIDTH, marginHorizontal: (tabWidth - INDICATOR_WIDTH) / 2 },
})

export const STACK_CONFIG = { name: ALL_FUND, component: AllFundScreen }
