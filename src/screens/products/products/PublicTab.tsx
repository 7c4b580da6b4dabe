/*
 * Loads the four lists behind the public tab and shows them as one long page of series panels.
 * PublicRoute owns the queries and the refresh; seriesPanels turns the results into panels, and
 * SeriesPage lays them out and does the navigation. The page measures where each panel starts and
 * shares these positions and its scroll offset with the tab bar, so that pressing a tab scrolls
 * the page and scrolling moves the tabs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { QueriesContainer } from '@/components/lists/QueriesContainer'
import type { Navigation } from '@/core/navigation'
import {
  ProductCategoryCode,
  TILL_DEFULT_FUND_CODE,
  useQueryCashManagement,
  useQueryProductShelf,
  useQueryThreeHotSellFundList,
} from '@/core/requests/productLists'
import { useRootSelector } from '@/core/store/hooks'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { dimensions, stylez } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { pushToAllFundScreen } from '@/screens/products/allFund/allFundRoute'
import { pushToWebScreen } from '@/web/webRoute'
import { openGroupPage } from './groupPage'
import { PortfolioSeriesPanel } from './PortfolioSeriesPanel'
import { PortfolioTabBar } from './PortfolioTabBar'
import { type SeriesPanelItem, seriesPanels } from './seriesPanels'

type PublicRouteProps = { navigation: Navigation; isManTab: boolean }

/** The company's portfolios, its cash product and the public funds that sell best. */
export function PublicRoute({ navigation, isManTab }: PublicRouteProps) {
  // The order must match the names taken apart in renderContent: both shelf queries return the
  // same type, so swapping them would put products under the wrong heading without a type error.
  // The const assertion keeps this a tuple, so each result has its own type.
  const queries = [
    useQueryProductShelf({ categoryCode: ProductCategoryCode.KQYX }),
    useQueryProductShelf({ categoryCode: ProductCategoryCode.MBY }),
    useQueryCashManagement(),
    useQueryThreeHotSellFundList({ page: '1', rows: '8', orderType: '3M' }),
  ] as const
  // Pulling down refetches all four queries together, and the combined promise settles as one for
  // the refresh state.
  const refresh = useOnRefresh(() => Promise.all(queries.map(({ refetch }) => refetch())))
  return (
    <QueriesContainer
      style={stylez.flex1}
      result={queries}
      renderContent={([recommended, target, cash, hot]) => (
        <SeriesPage
          panels={seriesPanels(recommended, target, cash, hot.rows)}
          {...{ navigation, isManTab, ...refresh }}
        />
      )}
    />
  )
}

type SeriesPageProps = PublicRouteProps & {
  panels: SeriesPanelItem[]
  refreshing: boolean
  onRefresh: () => void
}

/**
 * With a single panel there is nothing to switch between, so the tab bar is left out. The bottom
 * padding is the safe area plus 20, and the height of the main tab bar on top of that when the
 * page lies under it.
 */
function SeriesPage({ navigation, isManTab, panels, refreshing, onRefresh }: SeriesPageProps) {
  const { bottom } = useSafeAreaInsets()
  const zirivuDomain = useRootSelector((state) => state.domains.zirivuDomain)
  // The top of each panel by its index, filled in by onLayout. The setter builds on the latest
  // state because several panels may report before the next render. A panel that isn't measured
  // yet counts as 0, and entries beyond the current panels are never read.
  const [positions, setPositions] = useState<Record<number, number>>({})
  const page = useAnimatedRef<Animated.ScrollView>()
  // A shared value rather than state: it changes with each scroll event, and the tab bar can
  // follow it without rendering this page again.
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  // More funds open a native list, more portfolios a web page on the domain taken from the store.
  const openMore = (kind: 'po' | 'fund') => {
    if (kind === 'fund') pushToAllFundScreen(navigation, { targetIndex: '0' })
    else pushToWebScreen(navigation, { title: '投顾产品专区', uri: `${zirivuDomain}/wechat/#/article/tougu/area` })
  }
  return (
    <>
      {panels.length > 1 && (
        <PortfolioTabBar
          tabs={panels.map(({ seriesName }) => seriesName)}
          positions={panels.map((_panel, index) => positions[index] ?? 0)}
          scrollY={scrollY}
          onTabPress={(y) => page.current?.scrollTo({ y, animated: true })}
        />
      )}
      <Animated.ScrollView
        ref={page}
        style={stylez.flex1}
        contentContainerStyle={{ paddingBottom: bottom + 20 + (isManTab ? dimensions.bottomTabBarHeight : 0) }}
        contentInsetAdjustmentBehavior="never"
        scrollEventThrottle={16}
        onScroll={onScroll}
        refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      >
        {panels.map((panel, index) => (
          <View
            key={`${index}${panel.seriesName}`}
            style={styles.panel}
            onLayout={({ nativeEvent: { layout } }) => setPositions((all) => ({ ...all, [index]: layout.y }))}
          >
            <PortfolioSeriesPanel
              item={panel}
              onItemPress={({ productName, groupUrl }) => openGroupPage(navigation, productName, groupUrl)}
              onTillPress={() =>
                pushToSingleFundDetailScreen(navigation, { fundCode: TILL_DEFULT_FUND_CODE, fundName: '' })
              }
              onFundPress={({ fundCode, fundName }) => pushToSingleFundDetailScreen(navigation, { fundCode, fundName })}
              onMorePress={openMore}
            />
          </View>
        ))}
      </Animated.ScrollView>
    </>
  )
}

/**
 * The gap is padding inside the measured view, so a tab press stops 20 above the panel's card or
 * heading.
 */
const styles = StyleSheet.create({ panel: { paddingTop: 20 } })
