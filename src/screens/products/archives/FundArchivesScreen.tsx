/*
 * Shows a fund's archives as a row of tabs that can be swiped. ROUTES supplies the title and the
 * component of each tab, and the selected index is held here. Every page receives all route
 * parameters and the navigation object and takes what it needs. Because the pager is lazy, a page
 * is first rendered when its tab is visited.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import type { ScreenProps } from '@/core/navigation'
import { dimensions } from '@/res'
import { AssetRoute } from './AssetTab'
import { DividendRoute } from './DividendTab'
import { FUND_ARCHIVES, type FundArchivesRouteParams } from './fundArchivesRoute'
import { HoldFundRoute } from './HoldFundTab'
import { NoticeRoute } from './NoticeTab'
import { SummaryRoute } from './SummaryTab'

/**
 * The order matters beyond the display: tabType in the route parameters is an index into this
 * list, so moving an entry changes where existing calls lead.
 */
const ROUTES = [
  { key: 'summary', title: '概况', Page: SummaryRoute },
  { key: 'notice', title: '公告', Page: NoticeRoute },
  { key: 'hold', title: '持仓', Page: HoldFundRoute },
  { key: 'asset', title: '行业', Page: AssetRoute },
  { key: 'dividend', title: '分红送配', Page: DividendRoute },
]

/** A fund's archives: summary, notices, holdings, industries and dividends. */
function FundArchivesScreen({ navigation, route: { params } }: ScreenProps<FundArchivesRouteParams>) {
  // For an array, "in" tests whether the index exists. A tabType of "2" opens the holdings, while
  // a missing one (NaN), -1 or 5 falls back to the summary. The parameter is read only once, for
  // the first render.
  const [index, setIndex] = useState(() => (Number(params.tabType) in ROUTES ? Number(params.tabType) : 0))
  return (
    <Scaffold titleBar={{ title: '基金档案' }}>
      <TabView
        lazy
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route: { Page } }) => <Page {...params} navigation={navigation} />}
        renderTabBar={(props) => (
          <PagerTabBar {...props} scrollEnabled tabStyle={styles.tab} indicatorStyle={styles.indicator} />
        )}
      />
    </Scaffold>
  )
}

/** On a narrow phone half of the last tab is cut off, which shows that the bar scrolls. */
const TAB_WIDTH = dimensions.sw / (dimensions.sw > 355 ? 5 : 4.5)

/**
 * The indicator is a third of a tab wide with a third as margin on either side, which centres it.
 */
const styles = StyleSheet.create({
  tab: { width: TAB_WIDTH, paddingHorizontal: 0 },
  label: { marginHorizontal: 0, fontSize: 16, textAlign: 'center' },
  indicator: { width: TAB_WIDTH / 3, marginHorizontal: TAB_WIDTH / 3 },
})

export const STACK_CONFIG = { name: FUND_ARCHIVES, component: FundArchivesScreen }
