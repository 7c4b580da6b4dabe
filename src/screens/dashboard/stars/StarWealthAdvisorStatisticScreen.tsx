/*
 * Shows the advisors behind the star figures in tabs that can be swiped or pressed. The route
 * params bring all data along: `isPriStar` chooses between two sets of tabs, and each tab carries
 * its own advisors. One index state drives both the pages and the tab bar. Each scene draws its
 * tab's advisors as cards, or an empty view if there are none.
 */
import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TabView } from 'react-native-tab-view'
import { Text } from '@/components/basics'
import { Empty } from '@/components/lists/Empty'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { ScreenProps } from '@/core/navigation'
import type { StarAdvisor, StarSystem } from '@/core/requests/dashboard'
import { colors, dimensions, stylez } from '@/res'
import { StarRouteKey } from './StarRouteKey'
import { StarWealthItem } from './StarWealthItem'
import { STAR_WEALTH_ADVISOR_STATISTIC, type StarStatisticParams } from './starStatisticRoute'

/** `note` explains which advisors are listed. */
type Tab = { key: StarRouteKey; title: string; note: string; advisors: StarAdvisor[] | undefined }

/**
 * The order counts, since StarSystemView opens these by index: 0 for rising, 1 for falling. If
 * planStarMap is missing, both tabs remain, with undefined advisors.
 */
const planTabs = ({ planStarMap }: StarSystem): Tab[] => [
  { key: StarRouteKey.UP, title: '拟升星', note: '升星进度达到80%的财富顾问', advisors: planStarMap?.planUpStar },
  {
    key: StarRouteKey.FALL,
    title: '拟降星',
    note: '考核达不到当前星级要求80%的财富顾问',
    advisors: planStarMap?.planFallStar,
  },
]
const ratingTabs = ({ priorPeriodMap }: StarSystem): Tab[] => [
  { key: StarRouteKey.PRI_UP, title: '升星', note: '上一次评星中升星的财富顾问', advisors: priorPeriodMap?.upStar },
  { key: StarRouteKey.PRI_KEEP, title: '保星', note: '上一次评星中保星的财富顾问', advisors: priorPeriodMap?.keepStar },
  { key: StarRouteKey.PRI_FALL, title: '降星', note: '上一次评星中降星的财富顾问', advisors: priorPeriodMap?.fallStar },
]

/** The wealth advisors behind the star figures. They come with the dashboard's reply and aren't loaded again. */
function StarWealthAdvisorStatisticScreen({ route }: ScreenProps<StarStatisticParams>) {
  // Without a tabIndex the first tab opens. The index must fit the chosen set: 0 to 1 for the
  // expected changes, 0 to 2 for the last rating.
  const { isPriStar, tabIndex = 0, starSystem } = route.params
  // Swipes and presses on the bar both set this state, which keeps page and indicator together.
  // The route's index counts for the first render only.
  const [index, setIndex] = useState(tabIndex)
  // TabView identifies routes by `key`, which each tab has, so the tabs serve as routes directly
  // and come back whole in renderScene.
  const tabs = isPriStar ? ratingTabs(starSystem) : planTabs(starSystem)
  // The bar keeps 60 free on either side. On a screen 390 wide, 270 remain: 135 for each of two
  // tabs, or 90 for each of three.
  const tabWidth = (dimensions.sw - 2 * SIDE) / tabs.length
  // The titles of the expected changes have three characters instead of two, hence the wider line.
  // Its margins centre it: with tabs of 135, (135 - 40) / 2 = 47.5 on each side, so line and
  // margins together fill one tab.
  const indicatorWidth = isPriStar ? 20 : 40
  return (
    <Scaffold titleBar={{ title: '星级财富顾问', bottomLine: true }}>
      <TabView
        style={stylez.bgBackground}
        lazy
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => (
          <KQTabBar
            tabs={tabs.map(({ title }) => ({ text: title, textStyle: { fontSize: 16 } }))}
            tabWidth={tabWidth}
            index={index}
            onTabChange={setIndex}
            indicatorStyle={{ width: indicatorWidth, marginHorizontal: (tabWidth - indicatorWidth) / 2 }}
            style={styles.bar}
          />
        )}
        renderScene={({ route: tab }) => <StarWealthScene tab={tab} />}
      />
    </Scaffold>
  )
}

/**
 * `key` is a field of the tab here, not React's key. It goes to each card, which uses it to decide
 * what to show and mark. Undefined advisors become an empty array.
 */
function StarWealthScene({ tab: { key, note, advisors = [] } }: { tab: Tab }) {
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const { bottom } = useSafeAreaInsets()
  if (advisors.length === 0) return <Empty />
  return (
    <FlashList
      data={advisors}
      keyExtractor={({ managerUserId }, index) => `${managerUserId}.${index}`}
      ListHeaderComponent={
        <Text style={styles.note}>
          为您找到 {advisors.length} 个{note}
        </Text>
      }
      renderItem={({ item }) => <StarWealthItem routeKey={key} wealthDetail={item} />}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}

/**
 * Used for the bar's padding and for the tab width alike; if they differed, the tabs would no
 * longer fill the bar exactly. The component reads it while rendering, when the module has been
 * fully evaluated.
 */
const SIDE = 60

const styles = StyleSheet.create({
  bar: { paddingHorizontal: SIDE, backgroundColor: colors.white },
  note: { height: 30, fontSize: 12, lineHeight: 30, color: colors.contentLight, textAlign: 'center' },
})

export const STACK_CONFIG = { name: STAR_WEALTH_ADVISOR_STATISTIC, component: StarWealthAdvisorStatisticScreen }
